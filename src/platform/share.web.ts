/** Opens the system's share sheet for a message with a link; false where there is none. To dismiss it is no failure. */
export async function share(text: string, url: string) {
  if (!('share' in navigator)) return false;
  try {
    await navigator.share({ text, url });
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
  return true;
}
