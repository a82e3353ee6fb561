import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { language } from '@/languages';

const screens = {
  customers: screen(() => import('./customers/Customer'), 'Customer'),
  types: screen(() => import('./customerTypes/CustomerType'), 'CustomerType'),
  ratings: screen(() => import('./satisfaction/CustomerMeter'), 'CustomerMeter'),
  reviews: screen(() => import('./reviews/Feedback'), 'Feedback'),
  suppliers: screen(() => import('./suppliers/Supplier'), 'Supplier'),
};

export function CustomerSuppliers() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  const { SA, PT, LW } = ROLES;
  const isWhole = can({ blocked_roles: [PT.id, LW.id, SA.id] });
  return (
    <TabShell
      tabs={[
        {
          name: 'CUSTOMER_SCREEN',
          title: language.sections.customers,
          screen: screens.customers,
          shown: sees('customers'),
        },
        {
          name: 'CUSTOMER_TYPE_SCREEN',
          title: language.sections.types,
          screen: screens.types,
          shown: can({ blocked_roles: [SA.id] }) && sees('customers_type'),
        },
        {
          name: 'CUSTOMER_METER_SCREEN',
          title: language.customer_satisfaction,
          screen: screens.ratings,
          shown: isWhole && sees('customersatisfaction'),
        },
        {
          name: 'FEEDBACK_SCREEN',
          title: language.feedback,
          screen: screens.reviews,
          shown: isWhole && sees('customers_reviews'),
        },
        {
          name: 'SUPPLIER_SCREEN',
          title: language.sections.suppliers,
          screen: screens.suppliers,
          shown: sees('suppliers'),
        },
      ]}
    />
  );
}
