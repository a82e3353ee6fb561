import { Icon, Page, Row, Section, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK } from '@/theme';
import { formatWithLocale } from '@/utils';
import { Amount, openSale, PaidOn } from './parts';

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
        <Amount label={language.grossAmount} text={sale.ftotal_amount} />
        <Amount label={language.convenienceFee} text={sale.ftrans_fee} />
        <Amount label={language.mdr} text={sale.fmdr_amount} />
        <Amount label={language.nettAmount} text={sale.fnett_amount} />
        <Amount label={language.settlementAmount} text={sale.fsettlement_amount} />
      </Section>
      <PaidOn date={sale.settlement_date} />
    </Page>
  );
}
