import { View } from 'react-native';
import { GET_DISCOUNT_VOUCHER_ACTION } from '@/actions/ServiceFacade';
import { CardVoucher } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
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
      onAdd={() =>
        NavigationService.navigate('VOUCHER_DISCOUNT_NAVIGATOR', {
          screen: 'DISCOUNT_VOUCHER_FORM_SCREEN',
          params: { title: language.modDiscount.addDiscCoup },
        })
      }
    >
      {(voucher) => (
        <View style={{ marginBottom: 10 }}>
          <CardVoucher key={voucher.id} item={voucher} />
        </View>
      )}
    </DiscountList>
  );
}
