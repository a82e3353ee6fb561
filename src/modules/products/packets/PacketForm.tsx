import { Text } from 'react-native';
import {
  ADD_PACKET_PRODUCT_ACTION,
  CLONE_PACKET_PRODUCT_ACTION,
  GET_PACKET_PRODUCTS_DETAIL_ACTION,
  POST_PACKET_ESTIMATE_ACTION,
  UPDATE_PACKET_PRODUCTS_ACTION,
} from '@/actions/ServiceFacade';
import { useStorePick } from '../shared/useStorePick';
import {
  Fact,
  FormScreen,
  FormSection,
  keyOf,
  ModalChecklistStore,
  unitIds,
  useDraft,
  useParams,
  useRecord,
  useToday,
  type Draft,
  type GoodsInUnit,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import { useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import { isOn, toMoney } from '@/utils';
import { GoodsField } from './GoodsField';
import {
  canSavePacket,
  newPacket,
  packetBody,
  packetValues,
  canSeeBuyPrice,
  type PacketValues,
} from './packet';
import { PacketFields } from './PacketFields';

export function FormPacketProduct() {
  const draft = useDraft({ ...newPacket(), published_date: useToday() });
  const values = usePrices()(draft.values);
  const { checklist, storeIds } = useStorePick();
  const save = () => ADD_PACKET_PRODUCT_ACTION({ ...packetBody(values), to_store_id: storeIds });
  return (
    <FormScreen
      onSave={canSavePacket(values) ? save : undefined}
      footField={<ModalChecklistStore {...checklist} />}
    >
      <PacketFields draft={draft}>
        <Contents draft={draft} hasEstimate />
      </PacketFields>
    </FormScreen>
  );
}

/** The copy is created in the current store only. */
export function CopyPacketProductSingle() {
  const { id } = useParams('PRODUCT_NAVIGATOR', 'COPY_PACKET_PRODUCT_SINGLE_SCREEN');
  const source = useRecord(() => GET_PACKET_PRODUCTS_DETAIL_ACTION(id), { key: id });
  const draft = useDraft(source.data ? packetValues(source.data) : newPacket());
  const values = usePrices()(draft.values);
  const save = () => CLONE_PACKET_PRODUCT_ACTION({ product_combo_id: id, ...packetBody(values) });
  return (
    <FormScreen record={source} onSave={canSavePacket(values) ? save : undefined}>
      <PacketFields draft={draft}>
        <Contents draft={draft} />
      </PacketFields>
    </FormScreen>
  );
}

/** The packet's contents are edited in separate forms. */
export function EditPacketProductSingle() {
  const { dataFetch: packet } = useParams('PRODUCT_NAVIGATOR', 'EDIT_PACKET_PRODUCT_SINGLE_SCREEN');
  const draft = useDraft(packetValues(packet));
  const withPrices = usePrices();
  const { checklist, storeIds } = useStorePick();
  const save = update(UPDATE_PACKET_PRODUCTS_ACTION, {
    read: (id: Id) => GET_PACKET_PRODUCTS_DETAIL_ACTION(id),
    values: packetValues,
    body: (values, { id }) => ({
      product_combo_id: id,
      ...packetBody(withPrices(values), false),
      to_store_id: storeIds,
    }),
  });
  return (
    <FormScreen
      onSave={canSavePacket(withPrices(draft.values)) ? () => save(draft, packet.id) : undefined}
      footField={<ModalChecklistStore {...checklist} />}
    >
      <PacketFields draft={draft} />
    </FormScreen>
  );
}

/** Without an online shop the online price is hidden but still required, so a zero takes the POS price. */
function usePrices() {
  const isOnlineShop = isOn(useSelectedStore().is_onlineshop);
  return (values: PacketValues): PacketValues =>
    isOnlineShop ? values : { ...values, sell_price: values.sell_price || values.sell_price_pos };
}

function Contents({ draft, hasEstimate }: { draft: Draft<PacketValues>; hasEstimate?: boolean }) {
  const { goods } = draft.values;
  return (
    <FormSection title={language.modProduct.commodityP}>
      <GoodsField
        goods={goods}
        desc={language.packets.quantities}
        onChange={(next) => draft.set({ goods: next })}
      />
      {hasEstimate && goods.length > 0 && <Estimate goods={goods} />}
    </FormSection>
  );
}

/** The products' combined price, as a guide for pricing the packet. */
function Estimate({ goods }: { goods: GoodsInUnit[] }) {
  const store = useSelectedStore();
  const { data } = useRecord(
    () =>
      POST_PACKET_ESTIMATE_ACTION({
        product_ids: goods.map(({ product_id }) => product_id),
        product_uom_id: unitIds(goods),
      }),
    { key: goods.map(keyOf) },
  );
  const prices = data?.data;
  if (!prices) return null;
  const { modGlobal, packets } = language;
  return (
    <>
      <Text style={TextStyles.smallSemiBold}>{packets.apart}</Text>
      <Fact label={modGlobal.storePrice} value={toMoney(prices.sell_price_pos)} />
      {isOn(store.is_onlineshop) && <Fact label={modGlobal.onlinePrice} value={toMoney(prices.sell_price)} />}
      {canSeeBuyPrice(store) && <Fact label={modGlobal.buyPrice} value={toMoney(prices.buy_price)} />}
    </>
  );
}
