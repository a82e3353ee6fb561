import { GET_SUPPLIERS_ACTION, type SupplierRecord } from '@/actions/ServiceFacade';
import {
  DocumentList,
  DocumentRow,
  ImageFallback,
  useFilter,
  usePagedList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_NO_SUPPLIER } from '@/theme';
import { ModalFilter } from './filters';

export function Supplier() {
  const filter = useFilter();
  const list = usePagedList(GET_SUPPLIERS_ACTION, {
    query: { ...filter.sort, search: '' },
    key: filter.value,
  });

  const open = (supplier: SupplierRecord) =>
    NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
      screen: 'SUPPLIER_DETAIL_SCREEN',
      params: { ...supplier, title: language.supplierDetail },
    });
  const add = () =>
    NavigationService.navigate('CUSTOMER_SUPPLIER_NAVIGATOR', {
      screen: 'SUPPLIER_FORM_SCREEN',
    });

  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        empty={language.not_found_supplier}
        emptySearch={language.not_found_search_supplier}
        emptyPicture={IMG_NO_SUPPLIER}
        onAdd={add}
        addLabel="addSupplier"
      >
        {(supplier) => (
          <DocumentRow
            left={<ImageFallback uri={supplier.photo_md} />}
            number={supplier.name}
            subtitle={supplier.contact_person}
            facts={[
              { label: language.phone, value: supplier.phone },
              { label: language.email, value: supplier.email },
            ]}
            onPress={() => open(supplier)}
          />
        )}
      </DocumentList>
      <ModalFilter {...filter.sheet} />
    </>
  );
}
