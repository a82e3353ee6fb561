import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_PRODUCT_VARIANT_SEARCH_2_ACTION,
  GET_PRODUCT_VARIANT_SEARCH_ACTION,
  type DecimalValue,
} from '@/actions/ServiceFacade';
import {
  Foot,
  FootButton,
  Icon,
  Input,
  InputListItem,
  InputTime,
  ListScreen,
  Modal,
  Pair,
  PickRow,
  Touch,
  useNow,
  usePagedList,
  useParams,
  usePicks,
  useSave,
  useScreen,
  useStack,
  useUnsaved,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { countedUnit, countKeyOf, inStock, keyOf, type GoodsUnit, type StockGoods } from './goods';

type Choice = {
  read: typeof GET_PRODUCT_VARIANT_SEARCH_ACTION;
  query: object;
  keyOf: (goods: StockGoods) => string;
};

function useChoice({ read, query, keyOf: key }: Choice) {
  const list = usePagedList<StockGoods>(read, { query: { ...inStock, search: '', per_page: 200, ...query } });
  return { list, ...usePicks(Infinity, key) };
}

type Props = {
  choice: ReturnType<typeof useChoice>;
  pinned?: ReactNode;
  /** The picker closes if it succeeds, and otherwise keeps what was picked. */
  onAdd: () => Promise<{ status: boolean }>;
  unit: (goods: StockGoods) => ReactNode;
};

function Choices({ choice, pinned, onAdd, unit }: Props) {
  const { list, picked, of } = choice;
  const stack = useStack('INVENTORY_NAVIGATOR');
  const { add, notFound } = language.modGlobal;
  const empty = `${notFound}\n${language.stockDraft.onlyTracked}`;
  // The button can still be pressed during the back transition.
  const [save, isSaving] = useSave(onAdd, stack.goBack, stack.isFocused);
  useUnsaved(picked.length > 0);
  return (
    <ListScreen
      search
      searchesOnSubmit
      list={list}
      empty={empty}
      emptySearch={empty}
      extraData={picked}
      pinned={pinned}
      foot={
        <Foot>
          <FootButton
            title={picked.length ? `${add} (${picked.length})` : add}
            disabled={picked.length === 0 || isSaving}
            onPress={save}
          />
        </Foot>
      }
    >
      {(goods) => (
        <PickRow title={goods.name} pick={of(goods)}>
          {unit(goods)}
        </PickRow>
      )}
    </ListScreen>
  );
}

const UnitName = ({ name }: { name?: string }) =>
  name ? <Text style={TextStyles.smallBold}>{name}</Text> : null;

export function InventoryIncomingAddProduct() {
  const { handlerApplyAddProduct } = useParams(
    'INVENTORY_NAVIGATOR',
    'INVENTORY_INCOMING_ADD_PRODUCT_SCREEN',
  );
  const choice = useChoice({
    read: GET_PRODUCT_VARIANT_SEARCH_2_ACTION,
    query: { is_simple_paginate: 1 },
    keyOf,
  });
  return (
    <Choices
      choice={choice}
      onAdd={() => handlerApplyAddProduct(choice.picked)}
      unit={({ product_uom }) => <UnitName name={product_uom?.uom_name} />}
    />
  );
}

export function InventoryOpnameAddProduct() {
  const { handlerApplyAddProduct } = useParams('INVENTORY_NAVIGATOR', 'INVENTORY_OPNAME_ADD_PRODUCT_SCREEN');
  const choice = useChoice({ read: GET_PRODUCT_VARIANT_SEARCH_ACTION, query: { uom: 1 }, keyOf: countKeyOf });
  const now = useNow().slice(-5);
  const [chosenTime, setTime] = useState('');
  const time = chosenTime || now;
  const [qty, setQty] = useState<DecimalValue>('1.00');
  const [measured, setMeasured] = useState<StockGoods>();
  const { height } = useScreen();
  const unitOf = (goods: StockGoods) =>
    countedUnit(choice.picked.find((one) => countKeyOf(one) === countKeyOf(goods)) ?? goods);

  function setUnit(default_uom: GoodsUnit) {
    const key = measured && countKeyOf(measured);
    const change = (rows: StockGoods[]) =>
      rows.map((row) =>
        row.product_uom && countKeyOf(row) === key
          ? { ...row, product_uom: { ...row.product_uom, default_uom } }
          : row,
      );
    choice.setPicked(change);
    choice.list.change(change);
    setMeasured(undefined);
  }

  return (
    <>
      <Choices
        choice={choice}
        onAdd={() => handlerApplyAddProduct(choice.picked, time, qty)}
        pinned={
          <View style={styles.pinned}>
            <Pair>
              <InputTime title={language.modGlobal.time} value={time} onChange={setTime} />
              <Input decimal title={language.modGlobal.qtyBig} value={qty} onChangeText={setQty} />
            </Pair>
          </View>
        }
        unit={(goods) => {
          const name = unitOf(goods)?.uom_name;
          if (!choice.has(goods) || !name) return <UnitName name={name} />;
          return (
            <Touch
              role="combobox"
              aria-label={`${language.stockDraft.unit} ${name}`}
              onPress={() => setMeasured(goods)}
              style={styles.unit}
            >
              <Text style={TextStyles.smallSemiBoldBlue}>{name}</Text>
              <Icon name="chevron-down" size={14} color={PRIMARY_COLOR} container={styles.arrow} />
            </Touch>
          );
        }}
      />
      <Modal
        place="bottom"
        isVisible={measured !== undefined}
        onClose={() => setMeasured(undefined)}
        style={{ minHeight: height / 2 - 30 }}
      >
        <View style={styles.units}>
          <Text role="heading" style={[TextStyles.bold2, styles.heading]}>
            {language.stockDraft.unit}
          </Text>
          {measured?.product_uom?.uoms?.map((unit) => (
            <InputListItem
              key={unit.id}
              value={unit.uom_name}
              right={unit.uom_id == null ? undefined : String(unit.uom_id)}
              selected={sameId(unit.id, unitOf(measured)?.id)}
              onPress={() => setUnit(unit)}
            />
          ))}
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  pinned: { marginBottom: SPACE.m },
  unit: {
    alignSelf: 'flex-start',
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingLeft: SPACE.m,
    paddingRight: SPACE.s,
    borderWidth: 1,
    borderColor: PRIMARY_COLOR,
    borderRadius: 14,
  },
  arrow: { width: 18, height: 18 },
  units: { padding: SPACE.m },
  heading: { paddingHorizontal: SPACE.m, paddingBottom: SPACE.s },
});
