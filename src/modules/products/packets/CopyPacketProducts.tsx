import { CLONE_PACKET_PRODUCTS_ACTION, GET_PACKET_PRODUCTS_FROM_ACTION } from '@/actions/ServiceFacade';
import { CopyFromStore, PickRow } from '@/components/SharedComponents';
import { language } from '@/languages';

export const CopyPacketProducts = () => (
  <CopyFromStore
    read={(store_id, query) => GET_PACKET_PRODUCTS_FROM_ACTION({ ...query, store_id }, store_id)}
    query={{ sort_column: 'id', sort_type: 'desc' }}
    onCopy={(store_id, ids) => CLONE_PACKET_PRODUCTS_ACTION({ store_id, product_combo_id: ids.join(',') })}
    allText={language.modDiscount.selectMax20}
    empty={language.not_found}
  >
    {({ name }, pick) => <PickRow title={name} pick={pick} />}
  </CopyFromStore>
);
