import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GET_PRODUCT_VARIANT_SEARCH_2_ACTION } from '@/actions/productParts';
import {
  GET_PACKET_PRODUCTS_ACTION,
  GET_PACKET_PRODUCTS_DETAIL_ACTION,
  type ProductComboRecord,
} from '@/actions/structures';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { RED, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { SideButton } from '../buttons/Button';
import { SaveButton } from '../buttons/SaveButton';
import { FormHeader } from '../headers/FormHeader';
import { useScreen } from '../hooks/useScreen';
import { Input } from '../inputs/Input';
import { InputList } from '../pickers/InputList';
import { Row } from '../lists/Row';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';
import { EmptyOrError } from '../feedback/EmptyOrError';
import { SkletonView } from '../feedback/SkletonView';
import {
  groupsOf,
  isPicked,
  nameOfChoice,
  type PacketGroup,
  type PickedGoods,
  type ProductPickResult,
} from './productPick';

type Props = {
  isVisible?: boolean;
  /** Picks one bundle, with a choice for each of its groups, instead of products. */
  productPackage?: boolean;
  onClose?: () => void;
  /** Called after `onClose`. */
  onSubmit?: (result: ProductPickResult) => void;
};

/** Picks the items to add to an order: products or one bundle, with a quantity. */
export function ModalSelectProduct({ isVisible = false, productPackage = false, ...props }: Props) {
  const found = useFound(productPackage);
  return (
    <Modal place="full" isVisible={isVisible} onClose={props.onClose} backdropOpacity={0.4}>
      <FormHeader
        title={productPackage ? language.selectProductPackage : language.selectProduct}
        onClose={props.onClose}
      />
      {productPackage ? <Packet {...props} found={found} /> : <Products {...props} found={found} />}
    </Modal>
  );
}

type Found = ReturnType<typeof useFound>;

/** The debounced search. Drops superseded responses and keeps its results between openings. */
function useFound(productPackage: boolean) {
  const [goods, setGoods] = useState<PickedGoods[]>([]);
  const [packets, setPackets] = useState<ProductComboRecord[]>([]);
  const [text, setText] = useState('');
  const latestRequest = useRef(0);
  const search = useEffectEvent(async () => {
    latestRequest.current += 1;
    const request = latestRequest.current;
    if (productPackage) {
      const { data } = await GET_PACKET_PRODUCTS_ACTION({ search: text });
      if (request === latestRequest.current) setPackets(data);
    } else {
      const { data } = await GET_PRODUCT_VARIANT_SEARCH_2_ACTION({ search: text });
      if (request === latestRequest.current) setGoods(data as PickedGoods[]);
    }
  });
  useEffect(() => {
    const timer = setTimeout(search, text ? 350 : 0);
    return () => clearTimeout(timer);
  }, [text, productPackage]);
  return { goods, packets, search: setText };
}

function Products({ found, onClose, onSubmit }: Props & { found: Found }) {
  const [products, setProducts] = useState<PickedGoods[]>([]);
  const [qty, setQty] = useState(1);

  function add(item: PickedGoods) {
    if (isPicked(products, item)) toast.error(language.product_already_added);
    else setProducts([...products, item]);
  }

  return (
    <Frame
      isReady={products.length > 0 && qty > 0}
      onClose={onClose}
      onSave={() => onSubmit?.({ products, combo: null, qty })}
    >
      <Input
        title={language.product}
        placeholder={language.selectProduct}
        suggestions={found.goods.map((item) => ({ ...item, rightComponent: item.product_uom?.uom_name }))}
        alwaysShowSuggestions
        clearOnSelect
        onChangeText={(text, item) => {
          found.search(text);
          if (item) add(item);
        }}
      />
      <Quantity value={qty} onChange={setQty} />
      <Text style={TextStyles.semiBold1}>
        {language.productOrder} ({products.length})
      </Text>
      <View>
        {products.map((item, place) => {
          const unit = item.product_uom;
          return (
            <Row
              key={`${item.product_id} ${unit?.id}`}
              title={unit?.uom_name ? `${item.name} (${unit.uom_name.toLowerCase()})` : item.name}
              subtitle={unit?.fsell_price_pos ?? item.fsell_price_pos}
              image={item.photo_md ?? null}
              right={
                <Icon
                  name="x"
                  color={RED}
                  label="delete"
                  onPress={() => setProducts(products.filter((_, index) => index !== place))}
                />
              }
            />
          );
        })}
      </View>
    </Frame>
  );
}

function Packet({ found, onClose, onSubmit }: Props & { found: Found }) {
  const [packet, setPacket] = useState<ProductComboRecord>();
  const [groups, setGroups] = useState<PacketGroup[]>([]);
  const [phase, setPhase] = useState<'loading' | 'ready' | 'failed'>('ready');
  const [qty, setQty] = useState(1);
  const latest = useRef<ProductComboRecord['id']>(undefined);

  async function choose(chosen: ProductComboRecord) {
    latest.current = chosen.id;
    setPacket(chosen);
    setGroups([]);
    setPhase('loading');
    const { status, data } = await GET_PACKET_PRODUCTS_DETAIL_ACTION(chosen.id);
    if (latest.current !== chosen.id) return;
    setGroups(groupsOf(data));
    setPhase(status ? 'ready' : 'failed');
  }

  return (
    <Frame
      isReady={packet !== undefined && groups.length > 0 && qty > 0}
      onClose={onClose}
      onSave={() => {
        const chosen = groups.map(({ product }) => product);
        onSubmit?.({ products: [], combo: packet ? { id: packet.id, products: chosen } : null, qty });
      }}
    >
      <Input
        title={language.productPackage}
        placeholder={language.selectProductPackage}
        suggestions={found.packets}
        alwaysShowSuggestions
        onChangeText={(text, item) => {
          if (item) void choose(item);
          else found.search(text);
        }}
      />
      <Quantity value={qty} onChange={setQty} />
      {packet && <Row title={packet.name} subtitle={packet.fsell_price} image={packet.photo_md ?? null} />}
      {phase === 'loading' && <SkletonView style={styles.coming} />}
      {phase === 'failed' && packet && (
        <EmptyOrError text={language.loadFailed} onRetry={() => void choose(packet)} />
      )}
      {groups.map(({ group, product, products }, place) => (
        <InputList
          key={group.id}
          title={group.product_group_name ?? undefined}
          data={products.map((choice) => ({ ...choice, value: nameOfChoice(choice) }))}
          value={{ id: product.id, value: nameOfChoice(product) }}
          onChange={(choice) =>
            setGroups(groups.map((one, index) => (index === place ? { ...one, product: choice } : one)))
          }
        />
      ))}
    </Frame>
  );
}

const Quantity = ({ value, onChange }: { value: number; onChange: (value: number) => void }) => (
  <Input decimal multiplier title={language.qty} value={value} onChangeText={onChange} />
);

type FrameProps = { isReady: boolean; onClose?: () => void; onSave: () => void; children: React.ReactNode };

function Frame({ isReady, onClose, onSave, children }: FrameProps) {
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const room = { paddingHorizontal: SPACE.l + sideMargin };
  return (
    <>
      <ScrollView contentContainerStyle={[styles.body, room]} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      <View style={[styles.foot, room, { paddingBottom: SPACE.m + bottom }]}>
        <SideButton title={language.cancel} onPress={onClose} containerStyle={styles.button} />
        <SaveButton
          disabled={!isReady}
          onPress={() => {
            onClose?.();
            onSave();
          }}
          containerStyle={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  body: { gap: SPACE.l, paddingVertical: SPACE.l },
  foot: { flexDirection: 'row', gap: SPACE.m, paddingTop: SPACE.m, backgroundColor: WHITE, ...SHADOW.upward },
  coming: { height: 44, borderRadius: 5 },
  button: { flex: 1, height: 44 },
});
