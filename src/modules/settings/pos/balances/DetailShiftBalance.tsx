import { Fragment } from 'react';
import { GET_SHIFT_BALANCE_DETAIL_ACTION, type ShiftBalanceDetailRecord } from '@/actions/ServiceFacade';
import { DashedBorder, Page, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY10 } from '@/theme';
import { readNumber } from '@/utils';
import { BalanceRow } from './BalanceRow';

export function DetailShiftBalance() {
  const { id } = useParams('POS_NAVIGATOR', 'DETAIL_SHIFT_BALANCE_SCREEN');
  const record = useRecord<ShiftBalanceDetailRecord>(() => GET_SHIFT_BALANCE_DETAIL_ACTION(id), { key: id });
  const balance = record.data ?? {};
  const modes = balance.additional ?? [];
  return (
    <Page record={record} style={{ gap: 0 }}>
      <BalanceRow label={language.cashier} value={balance.cashier_name} />
      <BalanceRow label={language.date} value={balance.fshift_date} />
      <BalanceRow label={language.startShift} value={balance.fstart_time} />
      <BalanceRow label={language.endShift} value={balance.fend_time} />

      <BalanceRow look="band" label={language.expectedTotal} value={balance.ftotal_expected_amount} />
      <BalanceRow label={language.initialCash} value={balance.fcash_begin_amount} />
      <BalanceRow label={language.cashSale} value={balance.fcash_sales_amount} />
      <BalanceRow label={language.cashRefund} value={balance.fcash_refund_amount} />
      <BalanceRow label={language.voidAmount} value={balance.fcash_void_amount} />
      <BalanceRow label={language.incomingCash} value={balance.fcash_pay_in_amount} />
      <BalanceRow label={language.outgoingCash} value={balance.fcash_pay_out_amount} />
      <BalanceRow look="band" label={language.actualCash} value={balance.fcash_actual_amount} />
      <BalanceRow look="band" label={language.differenceCash} value={balance.fcash_difference_amount} />

      {modes.map((mode, index) => (
        <Fragment key={index}>
          <BalanceRow look="head" label={mode.payment_mode_name ?? '-'} value={mode.fexpected_amount} />
          <BalanceRow look="part" label={language.sales} value={mode.fsales_amount} />
          {readNumber(mode.refund_amount) === 0 ? (
            <BalanceRow look="part" label="Void" value={mode.fvoid_amount} />
          ) : (
            <BalanceRow look="part" label={language.return} value={mode.frefund_amount} />
          )}
        </Fragment>
      ))}
      {modes.length > 0 && <DashedBorder color={GRAY10} style={{ marginTop: 12 }} />}

      <BalanceRow label={language.expectedTotal} value={balance.ftotal_expected_amount} />
      <BalanceRow label={language.actualTotal} value={balance.ftotal_actual_amount} />
      <BalanceRow label={language.differenceTotal} value={balance.ftotal_difference_amount} />
    </Page>
  );
}
