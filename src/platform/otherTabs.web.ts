/** Starts the page anew when another tab writes the value under this name in the plain store. */
export function restartOnChange(storedName: string) {
  window.addEventListener('storage', ({ key }) => {
    if (key === storedName) window.location.reload();
  });
}
