import {
  DELETE_LOYALTY_POINT_REDEEM_ACTION,
  GET_LOYALTY_POINT_REDEEM_ACTION,
  UPDATE_LOYALTY_POINT_REDEEM_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { RewardForm } from './RewardForm';
import { rewardOf } from './rules';

export function LoyaltyPointDetail() {
  const toRewards = useReturnToList('LOYALTY_POINT_SCREEN');
  const { data } = useParams('LOYALTY_POINT_NAVIGATOR', 'LOYALTY_POINT_DETAIL_SCREEN');
  const may = useMay('loyalty_point');
  return (
    <RewardForm
      type={data.type}
      start={rewardOf(data)}
      isLocked={!may('update')}
      read={() => readRow(GET_LOYALTY_POINT_REDEEM_ACTION(), data.id)}
      onSave={(body) => UPDATE_LOYALTY_POINT_REDEEM_ACTION(body, data.id)}
    >
      {may('destroy') && (
        <DeleteRecord
          question={language.modSetting.confirmDeletePoint}
          onDelete={() => DELETE_LOYALTY_POINT_REDEEM_ACTION(data.id)}
          onDeleted={toRewards}
        />
      )}
    </RewardForm>
  );
}
