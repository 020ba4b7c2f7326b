const left = new Map<string, HTMLElement>();
let shown = '';
let last: HTMLElement | undefined;
document.addEventListener('focusin', ({ target }) => (last = target as HTMLElement));

const isInSight = (element?: HTMLElement) =>
  !!element?.isConnected &&
  element.checkVisibility({ visibilityProperty: true }) &&
  !element.closest('[aria-hidden=true],[inert]');

/** Says that another page shows: its heading takes the keyboard, and going back returns it to where it was. */
export function followPages(key: string) {
  if (key === shown) return;
  if (shown && last) left.set(shown, last);
  shown = key;
  let tries = 0;
  const move = () => {
    if (key !== shown) return;
    if (document.activeElement !== document.body && isInSight(document.activeElement as HTMLElement)) return;
    const before = left.get(key);
    const heading = [...document.querySelectorAll<HTMLElement>('#root [role=heading]')].find(isInSight);
    if (isInSight(before)) before?.focus({ preventScroll: true });
    else if (heading) {
      heading.tabIndex = -1;
      heading.focus({ preventScroll: true });
      document.title = `${heading.textContent} – Halwen`;
    } else if (++tries < 10) setTimeout(move, 300);
  };
  setTimeout(move, 300);
}
