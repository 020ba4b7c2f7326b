/** Starts the browser's page anew, with the phone in which a wide window shows the app. */
export const reloadPage = () => (window.frameElement ? window.parent : window).location.reload();

/** Runs when another tab writes or removes a value under one of these names in the plain store. */
export function onChangeInOtherTab(storedNames: readonly string[], handler: () => void) {
  window.addEventListener('storage', ({ key }) => {
    if (key && storedNames.includes(key)) handler();
  });
}

/** Starts the page anew when another tab writes the value under this name in the plain store. */
export const restartOnChange = (storedName: string) => onChangeInOtherTab([storedName], reloadPage);
