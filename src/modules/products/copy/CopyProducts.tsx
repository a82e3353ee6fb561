import { CLONE_PRODUCT_ACTION, GET_PRODUCTS_FROM_ACTION } from '@/actions/ServiceFacade';
import { CopyFromStore, PickRow, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

export function CopyProducts() {
  const { reload } = useParams('PRODUCT_NAVIGATOR', 'COPY_PRODUCTS_SCREEN');
  return (
    <CopyFromStore
      read={GET_PRODUCTS_FROM_ACTION}
      query={{ sort_column: 'name', sort_type: 'asc' }}
      onCopy={async (store_id, ids) => {
        const result = await CLONE_PRODUCT_ACTION({ store_id, product_id: ids.join(',') });
        if (result.status) reload?.();
        return result;
      }}
      empty={language.no_product_yet}
      emptySearch={language.no_found_product}
    >
      {({ name, category_name }, pick) => <PickRow title={name} subtitle={category_name} pick={pick} />}
    </CopyFromStore>
  );
}
