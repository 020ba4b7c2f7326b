/** Parses JSON. The engine's own error quotes the text, which may hold a customer's data; this one does not. */
export function parseJson<T>(text: string): T {
  try {
    return JSON.parse(text);
  } catch {
    throw new SyntaxError('The text is no JSON');
  }
}
