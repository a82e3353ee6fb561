import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';

const general = screen(() => import('./ShippingInfo'), 'ShippingInfo');
const postalCode = screen(() => import('./PostalCodeCouriers'), 'PostalCodeCouriers');

export function Shipping() {
  const can = useRights();
  const may = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'SHIPPING_INFO_SCREEN',
          title: language.generalInfo,
          screen: general,
          shown: may('shipping_general_Info'),
        },
        {
          name: 'SHIPPING_POSTAL_CODE_SCREEN',
          title: language.postalCode,
          screen: postalCode,
          shown: may('shipping_postal_code'),
        },
      ]}
    />
  );
}
