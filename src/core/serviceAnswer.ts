/** What a service gives when no answer came. */
export type FetchFailResult = { status: false; fetch_status: 'Fail'; fetch_message: string };

/** An answer of the back end, or the failure record: ask for `fetch_status` before anything else. */
export type ServiceAnswer<T> = (T & { fetch_status?: undefined }) | FetchFailResult;

export const fetchFail = (message: string): FetchFailResult => ({
  status: false,
  fetch_status: 'Fail',
  fetch_message: message,
});
