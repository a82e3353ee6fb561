import { Fact, Page, Section, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN2, RED } from '@/theme';
import { readNumber } from '@/utils';
import { saleStateOf } from './status';

export function PPOBTransactionDetail() {
  const { data: sale } = useParams('PPOB_NAVIGATOR', 'PPOB_TRANSACTION_DETAIL');
  const { modGlobal, modIncomeExpense, modMarketplace } = language;
  const { text, color } = saleStateOf(sale.status);
  const earns = readNumber(sale.harga_jual) > readNumber(sale.harga_modal);
  return (
    <Page>
      <Section title={sale.product_name ?? modGlobal.product}>
        <Fact label={modIncomeExpense.transNo} value={sale.trx_id} />
        <Fact label={modGlobal.date} value={sale.trx_date} />
        <Fact label={modMarketplace.customerNo} value={sale.trx_detail?.customer_number} />
        <Fact label={modGlobal.product} value={sale.product_name} />
        <Fact label={modMarketplace.capitalPrice} value={sale.fharga_modal} />
        <Fact label={modGlobal.sellPrice} value={sale.fharga_jual} color={earns ? GREEN2 : RED} />
        <Fact label={modGlobal.adminFee} value={Number(sale.adm_rb) > 0 ? sale.fadm_rb : '-'} />
        <Fact label={modGlobal.commision} value={Number(sale.profit) > 0 ? sale.fprofit : '-'} />
        <Fact label={modGlobal.status} value={text} color={color} />
      </Section>
    </Page>
  );
}
