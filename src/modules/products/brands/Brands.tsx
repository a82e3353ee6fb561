import { GET_BRANDS_ACTION, SORT_BRAND_ACTION, type BrandRecord } from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useSortedRecords } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT, PRIMARY_COLOR } from '@/theme';

export function Brands() {
  const { record, rows: brands, saveOrder } = useSortedRecords(GET_BRANDS_ACTION, SORT_BRAND_ACTION);

  const open = (brand: BrandRecord) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_BRAND_SCREEN',
      params: brand,
    });

  return (
    <SortScreen
      record={record}
      rows={brands}
      count={counted(brands.length, 'item')}
      empty={language.not_found_brand}
      emptyPicture={IMG_NO_PRODUCT}
      addLabel="headings.addBrand"
      onAdd={() => NavigationService.navigate('PRODUCT_NAVIGATOR', { screen: 'FORM_BRAND_SCREEN' })}
      onSave={saveOrder}
    >
      {(brand, handle) => (
        <Row
          left={handle}
          title={brand.name}
          subtitle={`${language.commission} ${brand.comission_pct || 0}% • ${counted(brand.total_product, 'product')}`}
          right={<Icon name="edit-2" color={PRIMARY_COLOR} />}
          onPress={() => open(brand)}
          isSortable
        />
      )}
    </SortScreen>
  );
}
