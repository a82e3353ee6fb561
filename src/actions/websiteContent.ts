import { byBodyStatus, readList, readOne, removeByPost, write } from '@/services/factories';
import type { Flag, Id } from '@/state/records';
import type { Sorting } from './sharedLists';

const added = { done: 'successfully_added' } as const;
const changed = { done: 'successfully_updated' } as const;
const quiet = { ...changed, overlay: false } as const;

const sorted = { ...changed, judge: byBodyStatus } as const;

/** Any other fields in the response are sent back with a new page. */
export type WebContentPhoto = { id: Id; photo_md: string; photo_xs?: string | null };

export type PageRecord = {
  id: Id;
  title: string;
  description: string | null;
  published: Flag;
  created_time: string;
  photo_md?: string | null;
  /** Joined by commas. */
  meta_keywords?: string | null;
  meta_description?: string | null;
  photos?: WebContentPhoto[];
};
type PageBody = Pick<PageRecord, 'title' | 'description' | 'published'> & {
  meta_keywords: string;
  meta_description: string;
  /** Sent on create only. */
  photos?: WebContentPhoto[];
};

export const GET_PAGES_ACTION = readList<PageRecord>('PAGE');
export const GET_PAGE_ACTION = readOne<PageRecord>('PAGE');
export const ADD_PAGE_ACTION = write<PageRecord, PageBody>('POST', 'PAGE', added);
export const UPDATE_PAGE_ACTION = write<PageRecord, PageBody>('PUT', 'PAGE', quiet);
export const DELETE_PAGE_ACTION = removeByPost('PAGE');
export const DELETE_PAGE_PHOTO_ACTION = removeByPost('PAGE_PHOTOS');
export const SORT_PAGE_PHOTO_ACTION = write<unknown, Sorting<{ page_id: Id }>>('POST', 'PAGE_PHOTO_SORT', {
  judge: byBodyStatus,
  overlay: false,
});

export type ArticleTagRecord = { id: Id; name: string };
export type ArticleRecord = PageRecord & { tag_names?: ArticleTagRecord[] };
/** The ids of the tags are joined by commas. */
type ArticleBody = PageBody & { tag_ids?: string };

export const GET_ARTICLE_TAGS_ACTION = readList<ArticleTagRecord>('ARTICLE_TAGS');
export const GET_ARTICLES_ACTION = readList<ArticleRecord>('ARTICLE');
export const GET_ARTICLE_ACTION = readOne<ArticleRecord>('ARTICLE');
export const ADD_ARTICLE_ACTION = write<ArticleRecord, ArticleBody>('POST', 'ARTICLE', added);
export const UPDATE_ARTICLE_ACTION = write<ArticleRecord, ArticleBody>('PUT', 'ARTICLE', quiet);
export const DELETE_ARTICLE_ACTION = removeByPost('ARTICLE');
export const DELETE_ARTICLE_PHOTO_ACTION = removeByPost('ARTICLE_PHOTOS', { overlay: false });
export const SORT_ARTICLE_PHOTOS_ACTION = write<unknown, Sorting<{ article_id: Id }>>(
  'POST',
  'ARTICLE_PHOTOS',
  { ...sorted, overlay: false },
);

export type FaqRecord = { id: Id; question: string; answer: string };
type FaqBody = Omit<FaqRecord, 'id'>;
const addedEntry = { done: 'success_add_testimonial' } as const;

export const GET_FAQ_ACTION = readList<FaqRecord>('FAQ');
export const SORT_FAQ_ACTION = write<unknown, Sorting>('POST', 'FAQ_SORT', sorted);
export const ADD_FAQ_ACTION = write<FaqRecord, FaqBody>('POST', 'FAQ', addedEntry);
export const UPDATE_FAQ_ACTION = write<FaqRecord, FaqBody>('PUT', 'FAQ', quiet);
export const DELETE_FAQ_ACTION = removeByPost('FAQ');

export type TestimonialRecord = { id: Id; name: string; message: string };
type TestimonialBody = Omit<TestimonialRecord, 'id'>;

export const GET_TESTIMONIAL_ACTION = readList<TestimonialRecord>('TESTIMONIAL');
export const SORT_TESTIMONIAL_ACTION = write<unknown, Sorting>('POST', 'TESTIMONIAL_SORT', sorted);
export const ADD_TESTIMONIAL_ACTION = write<TestimonialRecord, TestimonialBody>(
  'POST',
  'TESTIMONIAL',
  addedEntry,
);
export const UPDATE_TESTIMONIAL_ACTION = write<TestimonialRecord, TestimonialBody>(
  'PUT',
  'TESTIMONIAL',
  quiet,
);
export const DELETE_TESTIMONIAL_ACTION = removeByPost('TESTIMONIAL');
