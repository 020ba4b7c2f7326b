/** The first letters of a long text, and that it goes on. */
export const shortened = (text: string | null | undefined, longest: number) =>
  text && text.length > longest ? `${text.slice(0, longest)}...` : (text ?? '');
