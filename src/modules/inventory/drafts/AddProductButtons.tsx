import { useRef, useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DecimalValue } from '@/actions/ServiceFacade';
import {
  Chips,
  FindField,
  Icon,
  Input,
  MainButton,
  Modal,
  SheetForm,
  SideButton,
  useDraft,
  useStack,
  useToday,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import type { StockDocumentKind } from '../kinds';
import { ADDING, freshEntry, searchFor, type Entry } from './addRules';
import { stockCountParam, countedUnitIds, productIds, unitIds, type StockGoods } from './goods';
import { currentTime } from './rules';
import type { DraftDocument } from './useDraftDocument';

type Props = { kind: StockDocumentKind; draft: DraftDocument };

export function AddProductButtons({ kind, draft }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [start] = useState(() => ({ ...freshEntry(), new_buy_price: 0, isOldestFirst: true }));
  const entry = useDraft<Entry>({ ...start, expired_date: useToday() }, { outlivesDialog: true });
  const stack = useStack('INVENTORY_NAVIGATOR');
  function open() {
    entry.set({ time: currentTime() });
    setOpen(true);
  }
  /** The goods of the form are on their way, and out of it once it closes. */
  const isSent = useRef(false);
  async function add() {
    const { values } = entry;
    isSent.current = true;
    const result = await draft.add(ADDING[kind].body(values), ADDING[kind].send?.(values));
    isSent.current &&= result.status || result.isOver === true;
    return result;
  }
  function close() {
    if (isSent.current) entry.set(freshEntry());
    isSent.current = false;
    setOpen(false);
  }
  const title = language.addProduct;

  /** Picked products are sent at once, and the add form stays as it is. */
  const pick: { [Kind in StockDocumentKind]?: () => void } = {
    incoming: () =>
      stack.navigate('INVENTORY_INCOMING_ADD_PRODUCT_SCREEN', {
        title,
        handlerApplyAddProduct: (goods: StockGoods[]) =>
          draft.add({
            new_buy_price: 0,
            product_ids: productIds(goods),
            product_uom_id: unitIds(goods),
            qty: entry.values.qty,
            type: 'I',
          }),
      }),
    opname: () =>
      stack.navigate('INVENTORY_OPNAME_ADD_PRODUCT_SCREEN', {
        title,
        handlerApplyAddProduct: (
          goods: StockGoods[],
          time: string = currentTime(),
          qty: DecimalValue = '1.00',
        ) =>
          draft.add({
            product_ids: stockCountParam(goods, qty),
            product_uom_id: countedUnitIds(goods),
            time,
          }),
      }),
  };

  return (
    <View style={styles.ways}>
      <MainButton
        title={title}
        iconBefore={{ name: 'plus', size: 16, color: WHITE, container: styles.icon }}
        textStyle={TextStyles.semiBoldWhite}
        containerStyle={styles.way}
        onPress={open}
      />
      {pick[kind] && (
        <Way icon={{ name: 'list' }} title={language.stockDraft.addFromList} onPress={pick[kind]} />
      )}
      {kind === 'opname' && (
        <Way
          icon={{ name: 'barcode-scan', source: 'mci' }}
          title={language.stockDraft.scan}
          onPress={() =>
            stack.navigate('INVENTORY_SCAN_BARCODE', {
              title: language.stockDraft.scan,
              stock_opname_id: draft.id,
            })
          }
        />
      )}
      {/* An impatient tap would pick one of the suggestions that come up with it. */}
      <Modal isQuestion place="bottom" isVisible={isOpen} onClose={close}>
        <AddForm kind={kind} entry={entry} onAdd={add} onClose={close} />
      </Modal>
    </View>
  );
}

type WayProps = { icon: ComponentProps<typeof Icon>; title: string; onPress: () => void };

const Way = ({ icon, title, onPress }: WayProps) => (
  <SideButton
    title={title}
    iconBefore={{ size: 16, color: PRIMARY_COLOR, container: styles.icon, ...icon }}
    textStyle={TextStyles.semiBoldBlueDark}
    containerStyle={styles.way}
    onPress={onPress}
  />
);

type FormProps = {
  kind: StockDocumentKind;
  entry: Draft<Entry>;
  onAdd: () => Promise<{ status: boolean }>;
  onClose: () => void;
};

function AddForm({ kind, entry, onAdd, onClose }: FormProps) {
  const rules = ADDING[kind];
  const { values, set, text } = entry;
  const { goods } = values;

  function pick(picked?: StockGoods) {
    if (picked && !goods.some((one) => rules.keyOf(one) === rules.keyOf(picked)))
      set({ goods: [...goods, picked] });
  }

  return (
    <SheetForm
      title={language.addProduct}
      saveTitle={language.modGlobal.add}
      onSave={goods.length ? onAdd : undefined}
      onClose={onClose}
    >
      <View>
        <FindField<StockGoods>
          autoFocus
          title={language.product}
          placeholder={language.modGlobal.chooseProduct}
          read={rules.read}
          query={searchFor(rules)}
          debounceMs={350}
          noSuggestions={language.stockDraft.onlyTracked}
          textOf={({ name }) => name}
          extrasOf={({ product_uom }) => ({ rightComponent: product_uom?.uom_name })}
          onPick={pick}
        />
        <Chips
          chosen={goods.map((one) => ({ id: rules.keyOf(one), value: rules.textOf(one) }))}
          onRemove={({ id }) => set({ goods: goods.filter((one) => rules.keyOf(one) !== id) })}
        />
      </View>
      <Input decimal multiplier title={language.modGlobal.qtyBig} {...text('qty')} />
      {rules.fields(entry)}
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s, paddingBottom: SPACE.m },
  way: { flexGrow: 1 },
  icon: { width: 24 },
});
