import { CREATE_LOYALTY_POINT_REDEEM_ACTION } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { RewardForm } from './RewardForm';
import { rewardBody, rewardOf } from './rules';

export function LoyaltyPointForm() {
  const { type } = useParams('LOYALTY_POINT_NAVIGATOR', 'LOYALTY_POINT_FORM_SCREEN');
  return (
    <RewardForm
      type={type}
      start={rewardOf()}
      onSave={({ values }) => CREATE_LOYALTY_POINT_REDEEM_ACTION(rewardBody(type, values))}
    />
  );
}
