export async function shareText(text: string): Promise<'offered' | 'copied'> {
  try {
    if (navigator.share) {
      await navigator.share({ text });
      return 'offered';
    }
  } catch (error) {
    if ((error as Error).name === 'AbortError') return 'offered'; // the customer has closed the choice
  }
  await navigator.clipboard.writeText(text);
  return 'copied';
}
