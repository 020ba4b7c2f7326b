/** Ends when what changed has been drawn, or soon: a page in the background draws nothing. */
export const afterFrame = () =>
  new Promise<void>((resolve) => {
    const limit = setTimeout(resolve, 100);
    requestAnimationFrame(() => {
      clearTimeout(limit);
      setTimeout(resolve); // the drawing follows the frame's start
    });
  });
