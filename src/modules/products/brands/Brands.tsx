import { GET_BRANDS_ACTION, SORT_BRAND_ACTION, type BrandRecord } from '@/actions/ServiceFacade';
import { Icon, Row, SortScreen, useRecord } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_PRODUCT, PRIMARY_COLOR } from '@/theme';

const ALL = { per_page: 999 };

/** The brands of the store's products, in the order in which they are offered. */
export function Brands() {
  const record = useRecord<BrandRecord[]>(() => GET_BRANDS_ACTION(ALL));
  const brands = record.data ?? NONE;
  const reload = () => void record.reload();

  const open = (brand: BrandRecord) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_BRAND_SCREEN',
      params: { ...brand, reload },
    });

  return (
    <SortScreen
      record={record}
      rows={brands}
      count={counted(brands.length, 'item')}
      empty={language.not_found_brand}
      emptyPicture={IMG_NO_PRODUCT}
      addLabel="headings.addBrand"
      onAdd={() =>
        NavigationService.navigate('PRODUCT_NAVIGATOR', { screen: 'FORM_BRAND_SCREEN', params: { reload } })
      }
      onSave={async (sorted_ids) => {
        const { status } = await SORT_BRAND_ACTION({ sorted_ids }, ALL);
        if (status) await record.reload();
      }}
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

const NONE: BrandRecord[] = [];
