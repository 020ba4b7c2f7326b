/**
 * Whether a path leads to the back end once `BASE_URL` stands before it. Paths come from content pages, answers and links
 * as well, and must not lead to another host or another service. The query holds whatever it likes.
 */
export function isOwnPath(path: string): boolean {
  const [beforeQuery] = path.split('?');
  return /^\/(?!\/)[^\\#]*$/.test(beforeQuery) && !/(^|\/)(\.|%2e){2}(\/|$)/i.test(beforeQuery);
}
