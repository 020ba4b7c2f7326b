/** Ends when what changed is on the screen, or soon: a page in the background draws nothing. */
export const afterFrame = () =>
  new Promise<void>((resolve) => {
    const limit = setTimeout(resolve, 100);
    // A frame is drawn when the next one begins.
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        clearTimeout(limit);
        setTimeout(resolve);
      }),
    );
  });
