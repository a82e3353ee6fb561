import { Fragment } from 'react';
import { GET_SHIFT_BALANCE_DETAIL_ACTION, type ShiftBalanceDetailRecord } from '@/actions/ServiceFacade';
import { DashedBorder, Page, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY10 } from '@/theme';
import { tryParseInt } from '@/utils';
import { Line } from './Line';

export function DetailShiftBalance() {
  const { id } = useParams('POS_NAVIGATOR', 'DETAIL_SHIFT_BALANCE_SCREEN');
  const record = useRecord<ShiftBalanceDetailRecord>(() => GET_SHIFT_BALANCE_DETAIL_ACTION(id), { key: id });
  const balance = record.data ?? {};
  const modes = balance.additional ?? [];
  return (
    <Page record={record} style={{ gap: 0 }}>
      <Line label={language.cashier} value={balance.cashier_name} />
      <Line label={language.date} value={balance.fshift_date} />
      <Line label={language.startShift} value={balance.fstart_time} />
      <Line label={language.endShift} value={balance.fend_time} />

      <Line look="band" label={language.expectedTotal} value={balance.ftotal_expected_amount} />
      <Line label={language.initialCash} value={balance.fcash_begin_amount} />
      <Line label={language.cashSale} value={balance.fcash_sales_amount} />
      <Line label={language.cashRefund} value={balance.fcash_refund_amount} />
      <Line label={language.voidAmount} value={balance.fcash_void_amount} />
      <Line label={language.incomingCash} value={balance.fcash_pay_in_amount} />
      <Line label={language.outgoingCash} value={balance.fcash_pay_out_amount} />
      <Line look="band" label={language.actualCash} value={balance.fcash_actual_amount} />
      <Line look="band" label={language.differenceCash} value={balance.fcash_difference_amount} />

      {modes.map((mode, index) => (
        <Fragment key={index}>
          <Line look="head" label={mode.payment_mode_name ?? '-'} value={mode.fexpected_amount} />
          <Line look="part" label={language.sales} value={mode.fsales_amount} />
          {tryParseInt(mode.refund_amount) === 0 ? (
            <Line look="part" label="Void" value={mode.fvoid_amount} />
          ) : (
            <Line look="part" label={language.return} value={mode.frefund_amount} />
          )}
        </Fragment>
      ))}
      {modes.length > 0 && <DashedBorder color={GRAY10} style={{ marginTop: 12 }} />}

      <Line label={language.expectedTotal} value={balance.ftotal_expected_amount} />
      <Line label={language.actualTotal} value={balance.ftotal_actual_amount} />
      <Line label={language.differenceTotal} value={balance.ftotal_difference_amount} />
    </Page>
  );
}
