import { screen, TabShell, useParams, useRights, type Tab } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useCanEditProducts } from './useCanEditProducts';

const product = screen(() => import('./list/Product'), 'Product');
const addons = screen(() => import('./addons/Addons'), 'Addons');
const brands = screen(() => import('./brands/Brands'), 'Brands');
const specifications = screen(
  () => import('./specificationMasters/SpecificationProducts'),
  'SpecificationProducts',
);
const packets = screen(() => import('./packets/Packets'), 'Packets');
const groups = screen(() => import('./groups/GroupProducts'), 'GroupProducts');

export function Products() {
  const params = useParams('DASHBOARD_NAVIGATOR', 'PRODUCTS_SCREEN');
  const can = useRights();
  const isWhole = useCanEditProducts();
  const tab = (name: string, title: string, module: string, shows: Tab['screen'], isOffered = isWhole) => ({
    name,
    title,
    screen: shows,
    params,
    shown: isOffered && can({ permission: { module, feature: 'index' } }),
  });
  return (
    <TabShell
      tabs={[
        tab('PRODUCT_SCREEN', language.sections.products, 'product', product, true),
        tab('PRODUCT_GROUP_SCREEN', language.sections.categories, 'productgroup', groups),
        tab('PRODUCT_PACKET_SCREEN', language.packet, 'productcombo', packets),
        // "CREEN" is the route's real name.
        tab('PRODUCT_BRAND_CREEN', language.sections.brands, 'brand', brands),
        tab('ADDONS_SCREEN', language.addOn, 'prodaddon', addons),
        tab('SPECIFICATION_SCREEN', language.specifications, 'specification', specifications),
      ]}
    />
  );
}
