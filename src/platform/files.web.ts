/** A file that the user has picked or that the app has made. */
export type PickedFile = { uri: string; type?: string | null; name?: string | null };

/** A browser asks by itself. */
export const askToSave = async (_words?: object) => true;

/** Saves what lies under an address; any answer but a good one is an error. */
export async function download(
  address: string,
  name: string,
  headers: Record<string, string>,
  method = 'GET',
) {
  const response = await fetch(address, { method, headers });
  if (!response.ok) throw new Error(`status ${response.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await response.blob());
  link.download = name;
  link.click();
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
  return async () => undefined;
}

/** Fetches a document and tells where it lies, for a page that shows it. */
export async function cacheDocument(address: string, _name: string, headers: Record<string, string>) {
  const response = await fetch(address, { headers });
  if (!response.ok) throw new Error(`status ${response.status}`);
  return URL.createObjectURL(await response.blob());
}

/** The part of a form that carries a file. */
export async function filePart({ uri, type, name }: PickedFile): Promise<Blob> {
  const content = await (await fetch(uri)).blob();
  return new File([content], name || 'images.jpeg', { type: type || content.type || 'image/jpeg' });
}
