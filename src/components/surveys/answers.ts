import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

export type SurveyAnswers = { ratings: (Id | null)[]; feedback: string | null };

export const isRated = (rating: Id | null): rating is Id => rating !== null;

export const noAnswers = (questions: number): SurveyAnswers => ({
  ratings: Array.from({ length: questions }, () => null),
  feedback: null,
});

/** Choosing the selected answer again clears it. */
export const choose = ({ ratings, feedback }: SurveyAnswers, page: number, value: Id): SurveyAnswers => ({
  ratings: ratings.map((old, index) => (index !== page ? old : sameId(old, value) ? null : value)),
  feedback,
});

/** Counts earlier pages, plus the current one once answered. The optional comment always counts. */
export const pagesDone = ({ ratings }: SurveyAnswers, page: number) =>
  page + (page === ratings.length || ratings[page] != null ? 1 : 0);
