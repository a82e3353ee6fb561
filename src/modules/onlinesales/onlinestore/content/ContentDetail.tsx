import type { ArticleRecord } from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  enqueue,
  Page,
  PhotoStrip,
  queueId,
  EmptyOrError,
  SwitchLabel,
  useDraft,
  useGoBack,
  useParams,
  usePhotos,
  useRecord,
  useSave,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { contentBody, ContentFields, contentValues } from './ContentFields';
import { article, page, type ContentKind } from './kinds';
import { useHeaderSave } from './useHeaderSave';

type Props = { kind: ContentKind; id: Id; reload?: () => void };

function ContentDetail({ kind, id, reload }: Props) {
  const record: LoadedRecord<ArticleRecord> = useRecord<ArticleRecord>(() => kind.read(id), { key: id });
  return (
    <Page record={record.phase === 'failed' ? undefined : record}>
      {record.data ? (
        <Editor kind={kind} stored={record.data} reload={reload} />
      ) : (
        <EmptyOrError text={language.loadFailed} onRetry={() => void record.reload()} />
      )}
      <DeleteRecord onDelete={() => kind.remove(id)} />
    </Page>
  );
}

/** Texts are saved with the button; photo changes are saved immediately. */
function Editor({ kind, stored, reload }: Omit<Props, 'id'> & { stored: ArticleRecord }) {
  const { id } = stored;
  const goBack = useGoBack();
  const draft = useDraft(contentValues(stored));
  /** Photos are uploaded one after another, so that one with a lost response can be told from the others. */
  const queue = queueId(['photos', id]);
  const strip = usePhotos(
    stored.photos,
    async (photo, isKnown) => {
      const result = await enqueue(queue, { isForm: false }, async () => {
        const inStore = pinStore();
        const sent = await kind.send(photo, id);
        if (sent) return sent;
        // The photo may have been stored all the same.
        const { data } = await inStore(() => kind.read(id));
        return data.photos?.findLast((one) => !isKnown(one));
      });
      reload?.();
      return result;
    },
    (lost) => void kind.removePhoto(lost.id),
  );
  const { photos } = strip;

  const [save] = useSave(
    () => kind.update(contentBody(draft.values, kind.hasTags), id),
    () => {
      reload?.();
      goBack();
    },
  );
  useHeaderSave(draft.isChanged, save);

  async function removePhoto(photo: { id: string; stored?: { id: Id } }) {
    const putBack = photos.remove(photo.id);
    if (!photo.stored) return;
    const { status } = await kind.removePhoto(photo.stored.id);
    if (status) reload?.();
    else putBack();
  }

  async function sortPhotos(order: number[]) {
    const undo = photos.sort(order);
    const inStore = pinStore();
    // A photo that is still uploading has no id yet.
    await photos.stored();
    const sorted_ids = photos.get().flatMap((photo) => (photo.stored ? [{ id: photo.stored.id }] : []));
    const { status } = await inStore(() => kind.sortPhotos(sorted_ids, id));
    if (status) reload?.();
    else undo();
  }

  return (
    <>
      <ContentFields
        draft={draft}
        hasTags={kind.hasTags}
        photos={
          <PhotoStrip
            {...strip}
            onRemove={(photo) => void removePhoto(photo)}
            onSort={(order) => void sortPhotos(order)}
          />
        }
      />
      <SwitchLabel label={language.publish} desc={language.publishPage} {...draft.flag('published')} />
    </>
  );
}

export function PageDetail() {
  const { id, reload } = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_PAGE_SCREEN');
  return <ContentDetail kind={page} id={id} reload={reload} />;
}

export function ArticleDetail() {
  const { id, reload } = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_ARTICLE_SCREEN');
  return <ContentDetail kind={article} id={id} reload={reload} />;
}
