import {
  DELETE_LOYALTY_POINT_REDEEM_ACTION,
  GET_LOYALTY_POINT_REDEEM_ACTION,
  UPDATE_LOYALTY_POINT_REDEEM_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { RewardForm } from './RewardForm';
import { rewardBody, rewardOf } from './rules';

const saveReward = update(UPDATE_LOYALTY_POINT_REDEEM_ACTION, {
  read: (id: Id) => readRow(GET_LOYALTY_POINT_REDEEM_ACTION, id),
  values: rewardOf,
  body: (reward, { type }) => rewardBody(type, reward),
  choices: [
    ['redeemed_points', 'isPercentage', 'discount_rate', 'discount_amount', 'max_discount_amount'],
    ['redeemed_points', 'product', 'qty'],
  ],
});

export function LoyaltyPointDetail() {
  const toRewards = useReturnToList('LOYALTY_POINT_SCREEN');
  const { data } = useParams('LOYALTY_POINT_NAVIGATOR', 'LOYALTY_POINT_DETAIL_SCREEN');
  const may = useMay('loyalty_point');
  return (
    <RewardForm
      type={data.type}
      start={rewardOf(data)}
      isLocked={!may('update')}
      onSave={(draft) => saveReward(draft, data.id)}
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
