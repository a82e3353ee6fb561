/*
 * Serves a franchisor's marketing and training materials. The rows belong to the franchisor's
 * store: its own calls create, change and delete them, while an outlet's call is redirected to
 * that store and can only read. Creating and editing both check the title through `title` and
 * answer through `saved`. Marketing materials carry a list of pictures, training materials a
 * single source that is a link or an uploaded file.
 */
import { ok } from '../engine/responses';
import { special } from '../engine/declare';
import { withTexts } from '../engine/display';
import { flag } from '../engine/lists';
import { pageOf } from '../engine/query';
import { findOr404 } from '../engine/relations';
import { callIn } from '../engine/scope';
import { selectRows } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { storeUpload } from '../engine/uploads';
import { nextLineId } from './paperwork';

const MARKETING = 'marketingmaterial';
const TRAINING = 'trainingmaterial';

/** Lists marketing or training materials, for the franchisor or for one of its outlets. */
const list = (table: string, field: string, reader: 'franchisor' | 'outlet') => (call: Call) => {
  // An outlet sees the rows of the store it refers to as its franchisor; without such a store
  // there is nothing to list.
  const home =
    reader === 'outlet' ? call.db.find('store', call.store.franchisor_reference_id ?? '') : call.store;
  if (!home)
    throw new Refusal(404, call.say('Toko ini bukan outlet waralaba', 'This store is no franchise outlet'));
  // Only the choice of rows moves to the other store. Paging still follows the caller's query.
  const { part, meta } = pageOf(
    selectRows(table, { search: ['title'], sort: '-created_time' }, callIn(home, call)),
    call.query,
  );
  // The list is nested under the reader's role, for example `franchisor.marketing_document`.
  return ok({ [reader]: { [field]: part.map((row) => withTexts(row, call.language)) } }, { meta });
};

const saved = (call: Call, row: Row) =>
  ok(row, { message: call.say('Materi berhasil disimpan', 'The material was saved') });

/**
 * Returns the trimmed title or refuses the request. An edit passes the row's `id`, so that keeping
 * the same title is no conflict with itself.
 */
function title(call: Call, id?: number): string {
  const text = String(call.body.title ?? '').trim();
  if (!text) throw new Refusal(422, call.say('Judul harus diisi', 'The title is missing'));
  // Only marketing titles must be unique, which is told from the path. The comparison is exact:
  // 'Promo' and 'promo' can both exist.
  const taken =
    call.path.includes('marketing') &&
    call.rows(MARKETING).some((row) => row.title === text && row.id !== id);
  if (taken) throw new Refusal(422, call.say('Judul sudah dipakai', 'This title is taken'));
  return text;
}

/**
 * `storeUpload` takes its file from the call, so it gets a copy of the call with this one file in
 * place. The id is what the edit form later sends back to keep or remove the picture.
 */
const keepPicture = (call: Call, field: string): Row => ({
  id: nextLineId(call),
  media: storeUpload({ ...call, file: call.files[field] }).url,
});

const addMarketing = (call: Call) => {
  const media = Object.keys(call.files).map((field) => keepPicture(call, field));
  return saved(
    call,
    call.db.insert(
      MARKETING,
      {
        title: title(call),
        content: call.body.content,
        notes: call.body.notes,
        media,
        created_time: call.db.now(),
      },
      call.store,
    ),
  );
};

/** The form sends the images in their new order: existing ones by id, new ones as files, removed ones flagged. */
const editMarketing = (call: Call) => {
  const row = findOr404(call, MARKETING, call.id);
  const media: Row[] = [];
  // Stops at the first index with neither an id nor a file, so the form must number without gaps:
  // with 0, 1 and 3 sent, entry 3 is ignored.
  for (let index = 0; `media[${index}][id]` in call.body || `media[${index}][file]` in call.files; index++) {
    const name = `media[${index}]`;
    // A file wins over an id at the same index, so a replaced picture gets a new id.
    if (`${name}[file]` in call.files) media.push(keepPicture(call, `${name}[file]`));
    else if (!flag(call.body[`${name}[status_update]`]))
      media.push(row.media.find((picture: Row) => String(picture.id) === call.body[`${name}[id]`]));
  }
  // An id that matches no stored picture gave undefined above and is filtered out here. The title
  // is checked while the new values are being built, so a refusal leaves the row as it was.
  return saved(
    call,
    Object.assign(row, {
      title: title(call, row.id),
      content: call.body.content,
      notes: call.body.notes,
      media: media.filter(Boolean),
    }),
  );
};

/** The request's content decides whether the material is a link, an image or a document. */
function source(call: Call): Row {
  // A link wins over a file sent with it. With neither, the result is empty: merged into an
  // existing row on editing it keeps the old source, while `addTraining` refuses it.
  if (call.body.link) return { document_type: 'link', source: call.body.link };
  if (!call.file) return {};
  return {
    document_type: /pdf/i.test(`${call.file.type} ${call.file.name}`) ? 'pdf' : 'img',
    source: storeUpload(call).url,
  };
}

const addTraining = (call: Call) => {
  const made = source(call);
  if (!made.source)
    throw new Refusal(422, call.say('Berkas atau tautan harus diisi', 'A file or link is missing'));
  return saved(
    call,
    call.db.insert(TRAINING, { title: title(call), ...made, created_time: call.db.now() }, call.store),
  );
};

const remove = (table: string) => (call: Call) => {
  const rows = call.rows(table);
  // The lookup throws on an unknown id before `splice` runs; with an index of -1 the last row
  // would be deleted instead.
  rows.splice(rows.indexOf(findOr404(call, table, call.id)), 1);
  return ok({}, { message: call.say('Materi berhasil dihapus', 'The material was deleted') });
};

/**
 * The outlet paths offer only GET; changes are possible only through the franchisor paths.
 */
export const franchiseMaterials = [
  special(
    'GET /franchise/franchisor/marketing-materials',
    list(MARKETING, 'marketing_document', 'franchisor'),
  ),
  special(
    'GET /franchise/outletfranchisee/marketing-materials',
    list(MARKETING, 'marketing_document', 'outlet'),
  ),
  special('POST /franchise/franchisor/marketing-materials', addMarketing),
  special('PATCH /franchise/franchisor/marketing-materials/{id}', editMarketing),
  special('DELETE /franchise/franchisor/marketing-materials/{id}', remove(MARKETING)),

  special('GET /franchise/franchisor/trainee-materials', list(TRAINING, 'trainee_document', 'franchisor')),
  special('GET /franchise/outletfranchisee/trainee-materials', list(TRAINING, 'trainee_document', 'outlet')),
  special('POST /franchise/franchisor/trainee-materials', addTraining),
  special('PATCH /franchise/franchisor/trainee-materials/{id}', (call) =>
    saved(call, Object.assign(findOr404(call, TRAINING, call.id), { title: title(call) }, source(call))),
  ),
  special('DELETE /franchise/franchisor/trainee-materials/{id}', remove(TRAINING)),
];
