import { reloadPage } from './otherTabs.web';

let haveOpened = false;

/** Says that a page in a frame may store things from now on. */
export const pageOpens = () => {
  haveOpened = true;
};

/** A message that is being read, a loader, or a field of the sign-in page that the next customer has begun to fill in. */
const inUse = '[role=dialog], [role=alert], input:is(:focus, :user-valid)';

/** Whether the page would come back as it is: it has no other one beneath it (`browserHistory.web.ts`). */
const isSameAnew = () => !history.state?.place && !document.querySelector(inUse);

/**
 * Takes away what pages in frames have stored of the customer who leaves. Where the browser keeps it apart
 * (`WebFrame.web.tsx`) it ends with the browser's page, which therefore loads anew as soon as nobody would lose anything
 * by that.
 */
export function forgetPages() {
  if (!haveOpened) return;
  const look = () => (isSameAnew() ? reloadPage() : setTimeout(look, 100));
  setTimeout(look, 1000); // by then the sign-in page shows
}
