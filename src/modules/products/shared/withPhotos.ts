import type { ProductPhoto } from '@/actions/ServiceFacade';
import type { usePhotos } from '@/components/SharedComponents';
import type { Choice, Edits } from '@/services/update';

/** What a user has changed in a form and in its photos. */
export const withPhotos = <Values extends object>(
  edits: Edits<Values>,
  photos: ReturnType<typeof usePhotos>,
): Edits<Values & { photos: ProductPhoto[] | undefined }> => ({
  over: (latest, ...choices) => ({
    ...edits.over(latest, ...(choices as Choice<Values>[])),
    photos: photos.over(latest.photos),
  }),
});
