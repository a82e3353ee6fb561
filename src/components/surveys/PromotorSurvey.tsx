/*
 * Adapts the net promoter questions to the general `SurveyPager` and posts the answers it
 * collects.
 */
import { POST_STORE_NET_PROMOTOR_ACTION } from '@/actions/surveys';
import type { NetPromotorQuestion } from '@/state/records';
import { SurveyPager } from './SurveyPager';

type Props = {
  questions?: NetPromotorQuestion[] | null;
  askComment: string;
  onLater: () => void;
  /** Called after the answers were accepted. */
  onSent: () => void;
};

/**
 * The page count is fixed, so the pager gets two pages even before the questions arrive, with
 * empty titles and no choices.
 */
const PAGES = [0, 1];

/** The net promoter survey: two questions and a comment. */
export const PromotorSurvey = ({ questions, askComment, onLater, onSent }: Props) => (
  <SurveyPager
    survey="promotor"
    questions={PAGES.map((page) => ({
      title: questions?.[page]?.title ?? '',
      choices: (questions?.[page]?.data ?? []).map(({ sub_question_id, ...choice }) => ({
        ...choice,
        value: sub_question_id,
      })),
    }))}
    askComment={askComment}
    onLater={onLater}
    onSend={async ({ ratings, feedback }) => {
      // Each choice's `sub_question_id` was handed to the pager as its `value`, which is why the
      // ratings can be sent back under that name.
      const { status } = await POST_STORE_NET_PROMOTOR_ACTION({ sub_question_id: ratings, feedback });
      // A falsy status doesn't count as sent, so `onSent` isn't called and the caller doesn't move
      // on.
      if (status) onSent();
    }}
  />
);
