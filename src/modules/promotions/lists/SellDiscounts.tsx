import { GET_DISCOUNT_SALES_ACTION, type SalesDiscountRecord } from '@/actions/ServiceFacade';
import { Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SalesDiscountFacts } from '../SalesDiscountFacts';
import { DiscountList } from './DiscountList';

export function SellDiscounts() {
  const { minOrder, discount } = language.modGlobal;
  const open = (data: SalesDiscountRecord) =>
    NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
      screen: 'SELL_DISCOUNT_DETAIL_SCREEN',
      params: { data, title: `${minOrder} ${data.fmin_order_amount}` },
    });
  return (
    <DiscountList
      module="sales_discount"
      read={GET_DISCOUNT_SALES_ACTION}
      columns={[
        { value: 'min_order_amount', name: minOrder },
        { value: 'discount', name: discount },
      ]}
      empty={language.emptyLists.salesDiscounts}
      addLabel="modDiscount.createDiscSale"
      form="SELL_DISCOUNT_FORM_SCREEN"
    >
      {(row, mayOpen) => (
        <Row
          onPress={mayOpen ? () => open(row) : undefined}
          right={mayOpen && <Icon name="chevron-right" container={{ width: 20 }} />}
        >
          <SalesDiscountFacts discount={row} />
        </Row>
      )}
    </DiscountList>
  );
}
