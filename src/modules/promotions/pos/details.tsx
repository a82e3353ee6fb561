import {
  DELETE_PROMOTION_POS_ACTION,
  EDIT_PROMOTION_POS_ACTION,
  GET_PROMOTION_POS_DETAIL_ACTION,
  type PromotionRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import { PERIOD, SHARE, type Generation } from '../discount';
import { promotionBody, promotionOf } from './promotion';
import { PromotionEditor } from './PromotionEditor';

const savingIn = (to_store_id: string, generation: Generation) =>
  update(EDIT_PROMOTION_POS_ACTION, {
    read: GET_PROMOTION_POS_DETAIL_ACTION,
    values: promotionOf,
    body: (promotion) => promotionBody(promotion, to_store_id, { generation, isNew: false }),
    choices: [
      SHARE,
      PERIOD,
      ['valid_24hours', 'promo_start_time', 'promo_end_time'],
      ['valid_for_all_products', 'promo_buy_qty'],
      ['status_select_free_product', 'max_can_use_free_product'],
    ],
  });

function Detail({ generation }: { generation: Generation }) {
  const { id } = useParams('VOUCHER_DISCOUNT_NAVIGATOR', 'PROMOTION_POS_DETAIL_SCREEN').data;
  const record = useRecord<PromotionRecord>(() => GET_PROMOTION_POS_DETAIL_ACTION(id), { key: id });
  const may = useMay('promotion_pos');
  return (
    <PromotionEditor
      generation={generation}
      data={record.data}
      record={record}
      isLocked={!may('update')}
      onSave={(draft, to_store_id) => savingIn(to_store_id, generation)(draft, id)}
    >
      {may('destroy') && (
        <DeleteRecord
          question={language.modDiscount.deleteConfirmDisc}
          onDelete={() => DELETE_PROMOTION_POS_ACTION(id)}
        />
      )}
    </PromotionEditor>
  );
}

export const PromotionDetail = () => <Detail generation="classic" />;
export const PromotionPosDetail = () => <Detail generation="new" />;
