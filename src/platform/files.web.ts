export type PickedFile = { uri: string; type?: string | null; name?: string | null };

/** The browser needs no storage permission. */
export const askToSave = async (_words?: object) => true;

/** Downloads a file; rejects on an error status. */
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

/** Downloads a document and returns its object URL, for a viewer. */
export async function cacheDocument(address: string, _name: string, headers: Record<string, string>) {
  const response = await fetch(address, { headers });
  if (!response.ok) throw new Error(`status ${response.status}`);
  return URL.createObjectURL(await response.blob());
}

/** Adds a picked file to a form. */
export async function appendFile(form: FormData, field: string, { uri, type, name }: PickedFile) {
  const content = await (await fetch(uri)).blob();
  form.append(
    field,
    new File([content], name || 'images.jpeg', { type: type || content.type || 'image/jpeg' }),
  );
}
