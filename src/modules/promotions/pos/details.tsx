import {
  DELETE_PROMOTION_POS_ACTION,
  EDIT_PROMOTION_POS_ACTION,
  GET_PROMOTION_POS_DETAIL_ACTION,
  type PromotionRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Generation } from './promotion';
import { PromotionEditor } from './PromotionEditor';

function Detail({ generation }: { generation: Generation }) {
  const { id } = useParams('VOUCHER_DISCOUNT_NAVIGATOR', 'PROMOTION_POS_DETAIL_SCREEN').data;
  const read = () => GET_PROMOTION_POS_DETAIL_ACTION(id);
  const record = useRecord<PromotionRecord>(read, { key: id });
  const may = useMay('promotion_pos');
  return (
    <PromotionEditor
      generation={generation}
      data={record.data}
      record={record}
      read={read}
      isLocked={!may('update')}
      onSave={(body) => EDIT_PROMOTION_POS_ACTION(body, id)}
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
