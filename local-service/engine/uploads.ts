import type { Call, Row } from './types';

/** Placeholder for the service's origin in stored URLs; responses carry the real origin. */
export const OWN_ORIGIN = 'service:/';

/** Stores the uploaded file in memory and returns its record, including its URL. */
export function storeUpload(call: Call): Row {
  const { db, file } = call;
  const number = db.files.size + 1;
  const name = `${number}-${(file?.name ?? 'file').split(/[\\/]/).pop()!.replace(/[?#]/g, '-')}`;
  if (file) db.files.set(name, file);
  const url = `${OWN_ORIGIN}/uploads/${encodeURI(name)}`;
  const isImage = !file || file.type.startsWith('image/');
  return {
    id: number,
    file: name,
    file_name: name,
    is_image: isImage ? 1 : 0,
    url,
    photo: url,
    photo_lg: url,
    photo_md: url,
    photo_sm: url,
    photo_xs: url,
    width: 1024,
    height: 1024,
    ...(isImage ? {} : { pdf_document: url }),
  };
}
