import {
  DELETE_LOYALTY_POINT_REDEEM_ACTION,
  UPDATE_LOYALTY_POINT_REDEEM_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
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
