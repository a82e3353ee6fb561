import { useState } from 'react';
import { ADD_ACTIVATION_ACTION, mayBeBooked, PPOB_TOPUP_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Input, useParams, useStack, useUnsaved } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TransferAccount } from './TransferAccount';
import { NoResponseNotice } from './NoResponseNotice';
import { InfoTopUp, SelectNominal } from './widgets';

const AMOUNTS = [100_000, 200_000, 500_000, 1_000_000, 2_500_000, 5_000_000] as const;
const MIN_AMOUNT = AMOUNTS[0];

async function activate(nominal: number) {
  const result = await ADD_ACTIVATION_ACTION({ 'data[tnc]': 1, nominal, nominal_point: nominal });
  return { ...result, id: result.data.topup_detail?.id };
}

async function topUp(nominal: number) {
  const result = await PPOB_TOPUP_ACTION({ nominal, nominal_point: nominal });
  return { ...result, id: result.data.id };
}

/** A store's first top-up also activates PPOB. */
export function PPOBTopUp() {
  const isFirst = useParams('PPOB_NAVIGATOR', 'PPOB_TOPUP').from === 'ppob_activation';
  const { replace } = useStack('PPOB_NAVIGATOR');
  const [amount, setAmount] = useState<number>(MIN_AMOUNT);
  useUnsaved(amount > MIN_AMOUNT);
  const [isLost, setLost] = useState(false);

  async function send() {
    const result = await (isFirst ? activate : topUp)(amount);
    // Without its id a top-up can't be confirmed. Clear the amount, so that a second press can't order it again.
    if (result.status ? !result.id : mayBeBooked(result)) {
      setLost(true);
      setAmount(0);
    }
    return { ...result, amount };
  }

  return (
    <FormScreen
      saveTitle={language.confirm}
      onCancel={null}
      check={() => (amount < MIN_AMOUNT ? language.min_topup_100k : undefined)}
      question={isFirst ? undefined : language.modMarketplace.manualTransCheck}
      onSave={send}
      onSaved={({ id, amount: ordered }) =>
        id &&
        replace('PPOB_CONFIRM', {
          id,
          data_topup: ordered,
          from: isFirst ? 'Activation_PPOB' : 'TopUp_PPOB',
        })
      }
    >
      {isLost && <NoResponseNotice hasHistory={!isFirst} />}
      <Input
        decimal
        money
        prefixDecimal={0}
        title={language.entry_nominal}
        rightPlaceholder="pts"
        value={amount || ''}
        onChangeText={setAmount}
      />
      <SelectNominal data={AMOUNTS} valueChange={amount} onSelected={setAmount} />
      <InfoTopUp info={[language.min_topup_100k, language.payment_only_zmt, language.confirm_pay_trans]} />
      <TransferAccount nominal={amount} />
    </FormScreen>
  );
}
