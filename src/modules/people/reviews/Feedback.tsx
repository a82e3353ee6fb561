import { useState } from 'react';
import {
  DELETE_CUSTOMER_REVIEW_ACTION,
  GET_CUSTOMER_REVIEWS_ACTION,
  type CustomerReviewRecord,
} from '@/actions/ServiceFacade';
import {
  DocumentList,
  ModalConfirmDelete,
  ModalFilter as SortSheet,
  useFilter,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { Review } from './Review';
import { useReplies } from './useReplies';

export function Feedback() {
  const filter = useFilter();
  const list = usePagedList(GET_CUSTOMER_REVIEWS_ACTION, { query: { ...filter.sort, search: '' } });
  const [replying, setReplying] = useState<Id>();
  const replies = useReplies(replying, (id) => setReplying((now) => (sameId(now, id) ? undefined : now)));
  const [leaving, setLeaving] = useState<CustomerReviewRecord>();

  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        empty={language.not_found_feedback}
        emptySearch={language.not_found_search_feedback}
        extraData={replying}
      >
        {(review) => (
          <Review
            review={review}
            replies={replies}
            isReplying={sameId(replying, review.id)}
            onReplying={(starts) => setReplying(starts ? review.id : undefined)}
            onDelete={() => setLeaving(review)}
            onCustomer={() =>
              NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
                screen: 'CUSTOMER_DETAIL_SCREEN',
                params: { id: review.customer_id, title: review.customer_name ?? '' },
              })
            }
            onProduct={() =>
              NavigationService.navigate('PRODUCT_NAVIGATOR', {
                screen: 'PRODUCT_DETAIL_SCREEN',
                params: { id: review.item_id, title: review.product_name ?? '' },
              })
            }
          />
        )}
      </DocumentList>
      <ModalFilter {...filter.sheet} />
      <ModalConfirmDelete
        isVisible={leaving !== undefined}
        onClose={() => setLeaving(undefined)}
        delay={350}
        onConfirm={async () => {
          if (leaving && (await DELETE_CUSTOMER_REVIEW_ACTION(leaving.id)).status) replies.drop(leaving.id);
        }}
        text={language.delete_confirm}
      />
    </>
  );
}

type SheetProps = ReturnType<typeof useFilter>['sheet'];

export const ModalFilter = (sheet: SheetProps) => (
  <SortSheet
    {...sheet}
    SORT={[
      { value: 'customer_name', name: language.customer },
      { value: 'item_id', name: language.product },
      { value: 'rating', name: language.feedback },
      { value: 'created_time', name: language.date },
    ]}
  />
);
