import { useRef } from 'react';
import {
  ADD_PRODUCT_UNIT_ACTION,
  DELETE_PRODUCT_UNIT_ACTION,
  GET_STORE_UNIT_ACTION,
  UPDATE_PRODUCT_UNIT_ACTION,
  type ProductUnitRecord,
  type StoreUnitRecord,
} from '@/actions/ServiceFacade';
import { useOpenProduct } from '@/components/products/useOpenProduct';
import {
  DeleteRecord,
  FormScreen,
  Input,
  Notice,
  SwitchLabel,
  useDraft,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/storeScope';
import { isOn } from '@/utils';
import { useUnitPrices } from './useUnitPrices';

const PRICES = [
  ['buy_price', 'buy_price'],
  ['sell_price', 'online_sell_price'],
  ['sell_price_pos', 'store_sell_price'],
] as const;

const toValues = (unit?: ProductUnitRecord) => ({
  uom_name: unit?.uom_name ?? '',
  uom_id: String(unit?.uom_id ?? ''),
  // It comes as a text to read, "1,000".
  converter: (unit?.fconverter ?? '0').replaceAll(',', '') as string | number,
  buy_price: unit?.buy_price ?? 0,
  sell_price: unit?.sell_price ?? 0,
  sell_price_pos: unit?.sell_price_pos ?? 0,
  default: isOn(unit?.default) ? 1 : 0,
});

/** A unit in which the open product is bought and sold; it is new without an `item`. */
function UnitForm({ item: unit, reload }: { item?: ProductUnitRecord; reload?: () => void }) {
  const { product } = useOpenProduct();
  const known = useRecord<StoreUnitRecord[]>(() =>
    GET_STORE_UNIT_ACTION({ page: 1, per_page: 100, sort_by: 'uom_id', sort: 'asc' }),
  );
  const stored = toValues(unit);
  const { values, set, text, flag } = useDraft(stored);
  const prices = useUnitPrices(unit, (answer) => set(answer ?? { default: 0 }));
  const askedFor = useRef(Number(stored.converter));
  const isBase = Number(stored.converter) === 1;
  const typed = values.uom_name.toLowerCase();
  const suggestions = known.data
    ?.filter(({ uom_name }) => uom_name?.toLowerCase().includes(typed))
    .map(({ uom_id, uom_name }) => ({ uom_id, value: uom_name ?? '' }));

  /** A new unit follows each change; one that exists only by enter, and while it is the one of the till. */
  function leaveConverter(submitted: boolean, converter: number) {
    const isWanted = !unit || (submitted && isOn(values.default));
    if (!isWanted || !converter || converter === askedFor.current) return;
    askedFor.current = converter;
    prices.ask(converter);
  }

  function switchDefault(on: boolean) {
    flag('default').onSwitch(on);
    if (unit && on) prices.ask(values.converter);
  }

  async function save() {
    const inStore = pinStore();
    const late = await prices.late();
    if (late === null) return { status: false };
    const send = unit ? UPDATE_PRODUCT_UNIT_ACTION : ADD_PRODUCT_UNIT_ACTION;
    return inStore(() =>
      send({
        product_id: product.id,
        ...values,
        ...late,
        ...(unit && { product_variant_id: unit.product_variant_id, id: unit.id }),
      }),
    );
  }

  return (
    <FormScreen
      reload={reload}
      onSave={values.uom_name && values.uom_id && Number(values.converter) ? save : undefined}
    >
      {isBase && <Notice text={language.info_unit} />}
      <Input
        title={language.unit_name}
        placeholder={unit?.uom_name ?? undefined}
        value={values.uom_name}
        suggestions={suggestions?.length ? suggestions : undefined}
        onChangeText={(uom_name, picked) =>
          set({ uom_name, ...(picked && { uom_id: String(picked.uom_id) }) })
        }
      />
      <Input title={language.slank} desc={language.max5char} maxLength={5} {...text('uom_id')} />
      <Input
        decimal
        title={language.unit_convert}
        disabled={isBase}
        {...text('converter')}
        onEndEditing={leaveConverter}
      />
      {(unit || !isOn(product.has_variant)) &&
        PRICES.map(([name, title]) => (
          <Input key={name} decimal currency title={language[title]} {...text(name)} />
        ))}
      {!isBase && (
        <SwitchLabel label={language.default_pos} value={isOn(values.default)} onSwitch={switchDefault} />
      )}
      {unit && !isBase && (
        <DeleteRecord
          title={language.delete_unit}
          question={language.desc_delete_unit}
          onDelete={() => DELETE_PRODUCT_UNIT_ACTION(unit.id)}
        />
      )}
    </FormScreen>
  );
}

export const AddUnit = () => <UnitForm />;
export const EditUnit = () => <UnitForm {...useParams('PRODUCT_NAVIGATOR', 'EDIT_UNIT_SCREEN')} />;
