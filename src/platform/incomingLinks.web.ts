import { settings } from './settings';

/** The page's own address stands for a link to the web shop. "#/Cart" behind it reaches a page that is already open. */
function link({ pathname, search, hash }: URL | Location) {
  return `https://${settings.linkDomain}${hash.startsWith('#/') ? hash.slice(1) : pathname + search}`;
}

/** The address opens the app once; afterwards it neither follows the screens nor says what they show. */
const clearAddress = () => window.history.replaceState(window.history.state, '', '/');

export async function startingLink() {
  const { pathname, search, hash } = window.location;
  const start = link(window.location);
  if (pathname + search + hash !== '/') clearAddress();
  return start;
}

export function onLink(follow: (link: string) => void) {
  const onHashChange = ({ newURL }: HashChangeEvent) => {
    const address = new URL(newURL); // the page may have gone on from there already
    if (!address.hash.startsWith('#/')) return;
    clearAddress();
    follow(link(address));
  };
  window.addEventListener('hashchange', onHashChange);
  return () => window.removeEventListener('hashchange', onHashChange);
}
