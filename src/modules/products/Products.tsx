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
  const may = (module: string) => can({ permission: { module, feature: 'index' } });
  const isWhole = useCanEditProducts();
  const part = (name: string, title: string, module: string, shows: Tab['screen']) => ({
    name,
    title,
    screen: shows,
    params,
    shown: isWhole && may(module),
  });
  return (
    <TabShell
      tabs={[
        {
          name: 'PRODUCT_SCREEN',
          title: language.sections.products,
          screen: product,
          params,
          shown: may('product'),
        },
        part('PRODUCT_GROUP_SCREEN', language.sections.categories, 'productgroup', groups),
        part('PRODUCT_PACKET_SCREEN', language.packet, 'productcombo', packets),
        // "CREEN" is the route's real name.
        part('PRODUCT_BRAND_CREEN', language.sections.brands, 'brand', brands),
        part('ADDONS_SCREEN', language.addOn, 'prodaddon', addons),
        part('SPECIFICATION_SCREEN', language.specifications, 'specification', specifications),
      ]}
    />
  );
}
