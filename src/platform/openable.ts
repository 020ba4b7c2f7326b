/** What an address outside the app may be: content pages name some, and a browser would run "javascript:". */
export function checkOpenable(url: string): void {
  if (!/^(https?|tel|sms|mailto|geo|maps|market|itms-apps|App-Prefs):/i.test(url)) {
    throw new TypeError('No link of this kind is opened');
  }
}
