import { Icon, Page, Row, Section, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK } from '@/theme';
import { formatWithLocale } from '@/utils';
import { AmountRow, openSale, PaidOn } from './parts';

export function DetailSettlementSales() {
  const sale = useParams('SETTLEMENT_NAVIGATOR', 'DETAIL_SETTLEMENT_SALES_SCREEN');
  return (
    <Page>
      <Row
        title={sale.order_no}
        subtitle={formatWithLocale(sale.order_date, 'eeee, dd MMMM yyyy')}
        right={<Icon name="chevron-right" color={GRAY_DARK} />}
        onPress={() => openSale(sale)}
      />
      <Section title={language.detailSales}>
        <AmountRow label={language.grossAmount} text={sale.ftotal_amount} />
        <AmountRow label={language.convenienceFee} text={sale.ftrans_fee} />
        <AmountRow label={language.mdr} text={sale.fmdr_amount} />
        <AmountRow label={language.nettAmount} text={sale.fnett_amount} />
        <AmountRow label={language.settlementAmount} text={sale.fsettlement_amount} />
      </Section>
      <PaidOn date={sale.settlement_date} />
    </Page>
  );
}
