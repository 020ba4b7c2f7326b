/** What had the keyboard on each page that was left. */
const left = new Map<string, HTMLElement | undefined>();
let shown = '';
let last: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => {
  const control = target as HTMLElement;
  if (!control.closest('[role=dialog]')) last = control;
});

/** Without fields: a phone would open its own keyboard. */
const controls = '[tabindex="0"]:not(input, textarea)';

// What has the keyboard may go, as a line that is taken out of a cart does: then what follows there is next, or else the
// page's heading.
new MutationObserver((changes) => {
  const gone = last;
  if (!gone || gone.isConnected) return;
  const at = changes.findIndex(({ removedNodes }) => [...removedNodes].some((node) => node.contains(gone)));
  const places = changes.slice(at).filter(({ target }) => target === changes[at]?.target);
  const after = places.find(({ nextSibling }) => nextSibling?.isConnected)?.nextSibling; // more may have gone with it
  const isNext = (other: Element) =>
    !(Number(after?.compareDocumentPosition(other)) & Node.DOCUMENT_POSITION_PRECEDING);
  last = [...(after?.parentElement?.querySelectorAll<HTMLElement>(controls) ?? [])].find(isNext);
  left.set(shown, last);
  lookFor(shown, tries);
}).observe(document, { childList: true, subtree: true });

const isInSight = (element?: Element | null) =>
  !!element?.isConnected &&
  element.checkVisibility({ visibilityProperty: true }) &&
  !element.closest('[aria-hidden=true],[inert]');

/** How long a page takes to slide in, and how often its heading is looked for while its code loads. */
const slideTime = 300;
const tries = 10;

/**
 * Says that another page shows: its heading takes the keyboard, so that it is read out and Tab goes on from there, and
 * going back returns the keyboard to where it was. A field that has taken it already keeps it.
 */
export function followPages(key: string) {
  if (key === shown) return;
  for (const [page, control] of left) if (!control?.isConnected) left.delete(page);
  if (shown && last) left.set(shown, last);
  last = undefined;
  shown = key;
  lookFor(key, tries);
}

function lookFor(key: string, more: number) {
  setTimeout(() => {
    if (key !== shown) return;
    // A loader or a sheet of the new page has the keyboard first, and leaves it to nobody.
    if (document.activeElement?.closest('[role=dialog]')) return lookFor(key, more);
    const headings = '#root :is([role=heading], iframe, [role=application])'; // some pages are all frame or map
    const heading = [...document.querySelectorAll<HTMLElement>(headings)].find(isInSight);
    const name = heading?.textContent || heading?.title || heading?.ariaLabel; // a text may still be read from the storage
    if (name) document.title = `${name} – Halwen`;
    if (document.activeElement !== document.body && isInSight(document.activeElement)) return;
    const before = left.get(key);
    if (isInSight(before)) before?.focus({ preventScroll: true });
    else if (heading && name) {
      if (heading.tabIndex < 0) heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
    } else if (more > 1) lookFor(key, more - 1);
  }, slideTime);
}
