import { CLONE_PRODUCT_ACTION, GET_PRODUCTS_FROM_ACTION } from '@/actions/ServiceFacade';
import { CopyFromStore, PickRow } from '@/components/SharedComponents';
import { language } from '@/languages';

export const CopyProducts = () => (
  <CopyFromStore
    read={GET_PRODUCTS_FROM_ACTION}
    query={{ sort_column: 'name', sort_type: 'asc' }}
    onCopy={(store_id, ids) => CLONE_PRODUCT_ACTION({ store_id, product_id: ids.join(',') })}
    empty={language.no_product_yet}
    emptySearch={language.no_found_product}
  >
    {({ name, category_name }, pick) => <PickRow title={name} subtitle={category_name} pick={pick} />}
  </CopyFromStore>
);
