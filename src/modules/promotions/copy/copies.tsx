import {
  CLONE_DISCOUNT_ALL_ACTION,
  GET_DISCOUNT_SALE_FROM_ACTION,
  GET_DISCOUNT_VOUCHER_FROM_ACTION,
  GET_PROMOTION_POS_FROM_ACTION,
  type DiscountKind,
} from '@/actions/ServiceFacade';
import { CopyFromStore, PickRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { typeName } from '../discount';
import { SalesDiscountFacts } from '../SalesDiscountFacts';

const copies = (type_voc: DiscountKind) => ({
  query: { sort_column: 'id', sort_type: 'desc' },
  onCopy: (store_id: Id, ids: Id[]) =>
    CLONE_DISCOUNT_ALL_ACTION({ store_id, discount_id: ids.join(','), type_voc }),
  empty: language.not_found,
  allText: language.modDiscount.selectMax20,
});

export const PromotionCopy = () => (
  <CopyFromStore
    {...copies('promotion')}
    read={(store_id, query) => GET_PROMOTION_POS_FROM_ACTION({ ...query, store_id })}
  >
    {({ title, promo_type_id }, pick) => (
      <PickRow title={title} subtitle={typeName(promo_type_id, 'classic')} pick={pick} />
    )}
  </CopyFromStore>
);

export const DiscountVoucherCopy = () => (
  <CopyFromStore
    {...copies('discount')}
    read={(store_id, query) => GET_DISCOUNT_VOUCHER_FROM_ACTION({ ...query, store_id })}
  >
    {({ code, title }, pick) => <PickRow title={code} subtitle={title} pick={pick} />}
  </CopyFromStore>
);

export const SellDiscountCopy = () => (
  <CopyFromStore
    {...copies('sales')}
    read={(store_id, query) => GET_DISCOUNT_SALE_FROM_ACTION({ ...query, store_id })}
  >
    {(discount, pick) => (
      <PickRow aria-label={`${language.modGlobal.minOrder} ${discount.fmin_order_amount ?? '-'}`} pick={pick}>
        <SalesDiscountFacts discount={discount} />
      </PickRow>
    )}
  </CopyFromStore>
);
