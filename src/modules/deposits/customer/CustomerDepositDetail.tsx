/*
 * Shows one deposit transaction, which arrives whole in the route parameters and is not fetched
 * here. Its type picks the facts: D lists the amounts, dates, validity and status of a deposit, C
 * what was redeemed and when. Both sets take their date texts from the helpers in transactions,
 * and D also its balance and expiry label.
 */
import type { DepositTransactionRecord } from '@/actions/ServiceFacade';
import { Fact, Page, Section, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { GREEN1, PRIMARY_COLOR, RED } from '@/theme';
import { toMoney } from '@/utils';
import { balanceOf, dayText, expiryState } from './transactions';

export function CustomerDepositDetail() {
  const { item } = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'DETAIL_DEPOSIT_CUSTOMER_SCREEN');
  // Both elements are created, but only the one picked is mounted, so the store hook in Received
  // runs for type D alone. A type other than D or C gives undefined, and the page stays empty.
  const facts = { D: <Received item={item} />, C: <Used item={item} /> }[item.transaction_type as string];
  return <Page>{facts && <Section title={language.deposit}>{facts}</Section>}</Page>;
}

type Props = { item: DepositTransactionRecord };

function Received({ item }: Props) {
  const { modGlobal, modMarketplace, modPurchase } = language;
  const state = expiryState(item);
  const currency = useSelectedStore().currency_id;
  const money = (amount: unknown) => toMoney(amount, 2, currency);
  return (
    <>
      <Fact label={language.orderNumber} value={item.transaction_no || '-'} color={PRIMARY_COLOR} />
      <Fact label={modMarketplace.topUp} value={money(item.deposit_amount)} color={GREEN1} />
      <Fact label={modGlobal.usage} value={money(item.use_deposit_amount)} />
      <Fact label={modGlobal.balance} value={money(balanceOf(item))} />
      <Fact label={modPurchase.orderDate} value={dayText(item.transaction_date)} />
      <Fact label={modGlobal.validThru} value={dayText(item.expiry_date)} />
      <Fact label={language.status} value={state.text} color={state.color} />
      <Fact label={modGlobal.buyPrice} value={money(item.payable_amount)} />
    </>
  );
}

/**
 * The amount appears as the record carries it, without toMoney; a missing or empty one shows as 0.
 */
function Used({ item }: Props) {
  const { redeemDeposit, redeemDate } = language.modCustomer;
  return (
    <>
      <Fact label={language.orderNumber} value={item.transaction_no || '-'} color={PRIMARY_COLOR} />
      <Fact label={redeemDeposit} value={item.fearned_amount || '0'} color={RED} />
      <Fact label={redeemDate} value={dayText(item.transaction_date)} />
    </>
  );
}
