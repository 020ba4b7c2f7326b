/** What an address outside the app may be: content pages name some, and a browser would run "javascript:". */
export function checkOpenable(url: string): void {
  if (!/^(https?|tel|sms|mailto|geo|maps|market|itms-apps|App-Prefs):/i.test(url)) {
    throw new TypeError('No link of this kind is opened');
  }
}

/** Whether an address is one of the web. Content and messages name some, and a frame would run "javascript:" too. */
export const isWebAddress = (url: unknown): url is string => typeof url === 'string' && /^https?:\/\//i.test(url);
