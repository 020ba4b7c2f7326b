import { reloadPage } from './otherTabs.web';

let haveOpened = false;

/** Says that a page in a frame may store things from now on. */
export const pageOpens = () => {
  haveOpened = true;
};

/**
 * Takes away what pages in frames have stored of the customer who leaves. Where the browser keeps it apart
 * (`WebFrame.web.tsx`) it ends with the browser's page, which therefore loads anew as soon as the customer has read what
 * the sign-in page says.
 */
export function forgetPages() {
  if (!haveOpened) return;
  const isReading = () => document.querySelector('[role=dialog], [role=alert]') !== null;
  const look = () => (isReading() ? setTimeout(look, 100) : reloadPage());
  setTimeout(look, 1000); // by then it shows
}
