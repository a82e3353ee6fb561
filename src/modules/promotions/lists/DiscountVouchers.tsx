import { View } from 'react-native';
import { GET_DISCOUNT_VOUCHER_ACTION } from '@/actions/ServiceFacade';
import { CardVoucher } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DiscountList } from './DiscountList';

export function DiscountVouchers() {
  const { code, discount } = language.modGlobal;
  return (
    <DiscountList
      module="discount_coupons"
      read={GET_DISCOUNT_VOUCHER_ACTION}
      columns={[
        { value: 'code', name: code },
        { value: 'discount', name: discount },
      ]}
      empty={language.emptyLists.vouchers}
      addLabel="modDiscount.addDiscCoup"
      form="DISCOUNT_VOUCHER_FORM_SCREEN"
    >
      {(voucher) => (
        <View style={{ marginBottom: 10 }}>
          <CardVoucher key={voucher.id} item={voucher} />
        </View>
      )}
    </DiscountList>
  );
}
