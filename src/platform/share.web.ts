/** Opens the share sheet; false if there is none. Dismissing it is not a failure. */
export async function share(text: string, url: string) {
  if (!('share' in navigator)) return false;
  try {
    await navigator.share({ text, url });
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error;
  }
  return true;
}
