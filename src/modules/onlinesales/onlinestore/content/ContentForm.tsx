import {
  Foot,
  FootButton,
  FootSideButton,
  Page,
  PhotoStrip,
  useDraft,
  useGoBack,
  usePhotos,
  useSave,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1, WHITE } from '@/theme';
import { contentBody, ContentFields, contentValues } from './ContentFields';
import { article, page, type ContentKind } from './kinds';

/** Creates a page or an article, as a draft or published. */
function ContentForm({ kind }: { kind: ContentKind }) {
  const goBack = useGoBack();
  const draft = useDraft(contentValues());
  const photos = usePhotos([], kind.sendEarly);

  const saveAs = (published: 0 | 1) => () =>
    photos.saveWith((stored) =>
      kind.add({
        ...contentBody({ ...draft.values, published }, kind.hasTags),
        ...(stored.length > 0 && { photos: stored }),
      }),
    );
  const [keep, isKeeping] = useSave(saveAs(0), goBack);
  const [publish, isPublishing] = useSave(saveAs(1), goBack);
  const isBusy = isKeeping || isPublishing;

  return (
    <Page
      isSaving={isBusy}
      foot={
        <Foot>
          <FootSideButton title={language.draft} disabled={isBusy} onPress={keep} />
          <FootButton
            title={language.publish}
            iconBefore={{ name: 'check', color: WHITE }}
            disabled={isBusy}
            onPress={publish}
            color={GREEN1}
          />
        </Foot>
      }
    >
      <ContentFields draft={draft} hasTags={kind.hasTags} photos={<PhotoStrip {...photos} />} />
    </Page>
  );
}

export const PageForm = () => <ContentForm kind={page} />;
export const ArticleForm = () => <ContentForm kind={article} />;
