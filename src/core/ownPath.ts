/**
 * Whether a path leads to the back end once `BASE_URL` stands before it. Paths come from content pages, answers and links
 * as well, and must not lead to another host or another service. Addresses drop tabs and line ends, so two dots with a
 * tab between them lead upwards as well. The query holds whatever it likes.
 */
export function isOwnPath(path: string): boolean {
  const [beforeQuery] = path.split('?');
  return /^\/(?!\/)[^\\#\t\r\n]*$/.test(beforeQuery) && !/(^|\/)(\.|%2e){2}(\/|$)/i.test(beforeQuery);
}
