/** Keeps what was loaded at the first ask. After a failure, and after `forget`, the next ask loads again. */
export function loadOnce<T>(load: () => Promise<T>) {
  let loading: Promise<T> | undefined;
  const forget = () => {
    loading = undefined;
  };
  const get = () => {
    loading ??= load().catch((error) => {
      forget();
      throw error;
    });
    return loading;
  };
  return Object.assign(get, { forget });
}
