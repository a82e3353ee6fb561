import { screen, TabShell, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useBackToList } from '../useBackToList';

const profile = screen(() => import('./Profile'), 'Profile');
const products = screen(() => import('./Products'), 'Products');

export function SupplierDetail() {
  const params = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'SUPPLIER_DETAIL_SCREEN');
  useBackToList('SUPPLIER_DETAIL_SCREEN', 'SUPPLIER_SCREEN');
  return (
    <TabShell
      tabs={[
        { name: 'PROFILE_SCREEN', title: language.profile, screen: profile, params },
        { name: 'PRODUCTS_SCREEN', title: language.sections.products, screen: products, params },
      ]}
    />
  );
}
