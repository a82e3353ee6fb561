import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

/** What a survey has got so far: a choice for each question, and a comment. */
export type SurveyAnswers = { ratings: (Id | null)[]; feedback: string | null };

export const isRated = (rating: Id | null): rating is Id => rating !== null;

export const noAnswers = (questions: number): SurveyAnswers => ({
  ratings: Array.from({ length: questions }, () => null),
  feedback: null,
});

/** A press on the chosen answer takes it back. */
export const choose = ({ ratings, feedback }: SurveyAnswers, page: number, value: Id): SurveyAnswers => ({
  ratings: ratings.map((old, index) => (index !== page ? old : sameId(old, value) ? null : value)),
  feedback,
});

/** How many pages are done: those before this one, and this one once it is answered. The comment is free. */
export const pagesDone = ({ ratings }: SurveyAnswers, page: number) =>
  page + (page === ratings.length || ratings[page] != null ? 1 : 0);
