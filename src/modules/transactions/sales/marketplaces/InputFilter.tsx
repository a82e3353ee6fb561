/*
 * Draws a row of chips that filter an order list by shop, saved state and status. Each Chip keeps
 * only its own open state; the choices themselves belong to the caller and come back in as props.
 * Picking an option closes the sheet, calls the setter for that one value, then reports all three
 * values through `onChange`. The type parameters let callers use richer option types and get them
 * back unchanged in the callbacks.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon, Modal, Touch } from '@/components/SharedComponents';
import { language, textOrKey } from '@/languages';
import type { Id } from '@/state/records';
import { BLUE_LIGHT, GRAY3, PRIMARY_COLOR, SPACE, TextStyles, WHITE1, type Picture } from '@/theme';
import { sameId } from '@/utils';
import { MarketPicture } from './ProductPicture';

/** `name` is a dictionary key or a text from the service. */
export type StateOption = { id: Id; name: string; totalData?: number };
export type ShopOption = { id: Id; shop_name: string; photo?: string | null };

type Props<Shop, Save, Status> = {
  dataMerchant: readonly Shop[];
  dataSave: readonly Save[];
  /**
   * An empty list hides the status chip; the other two chips are shown regardless.
   */
  dataStatus: readonly Status[];
  /**
   * When left out, the first shop is shown as chosen, but `onChange` still reports undefined.
   */
  selectedMerchant?: Shop;
  selectedSave?: Save;
  selectedStatus?: Status;
  /**
   * The setters and `onChange` are independent and optional: a caller may use either or both, and
   * the setter runs first.
   */
  setMerchant?: (shop: Shop) => void;
  setSave?: (save: Save) => void;
  setStatus?: (status: Status) => void;
  /** Called with all three values after each change. */
  onChange?: (chosen: [Shop | undefined, Save | undefined, Status | undefined]) => void;
  /** Fallback for a shop without a picture. */
  logo: Picture;
};

/** Filters an order list by shop, saved state and status. */
export function InputFilter<Shop extends ShopOption, Save extends StateOption, Status extends StateOption>(
  props: Props<Shop, Save, Status>,
) {
  // With no shop chosen and no shops loaded this stays undefined, and the chip reads "all stores"
  // from the dictionary.
  const { selectedMerchant = props.dataMerchant[0], selectedSave, selectedStatus, logo } = props;
  // An argument left out or passed as undefined falls back to the current choice. With shop A and
  // status S chosen, picking saved state U calls changed(undefined, U) and reports [A, U, S]. For
  // the same reason an option cannot be cleared by passing undefined; a list needs an "all" entry
  // for that. The shop falls back to the prop itself, not to the first shop displayed above.
  const changed = (shop = props.selectedMerchant, save = selectedSave, status = selectedStatus) =>
    props.onChange?.([shop, save, status]);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.bar}
      contentContainerStyle={styles.chips}
    >
      <Chip
        text={selectedMerchant?.shop_name ?? language.modGlobal.allStore}
        options={props.dataMerchant}
        chosen={selectedMerchant}
        onPick={(shop) => {
          props.setMerchant?.(shop);
          // The pick is passed along because `changed` reads this render's props, which still hold
          // the previous shop even after the setter has run.
          changed(shop);
        }}
      >
        {({ photo, shop_name }) => (
          <>
            <MarketPicture uri={photo} logo={logo} size={36} />
            <Text style={[TextStyles.semiBold, styles.name]}>{shop_name}</Text>
          </>
        )}
      </Chip>
      <Chip
        text={chipText(selectedSave, language.save_status)}
        options={props.dataSave}
        chosen={selectedSave}
        onPick={(save) => {
          props.setSave?.(save);
          // The leading undefined keeps the current shop.
          changed(undefined, save);
        }}
      >
        {stateRow}
      </Chip>
      {props.dataStatus.length > 0 && (
        <Chip
          text={chipText(selectedStatus, language.order_status)}
          options={props.dataStatus}
          chosen={selectedStatus}
          onPick={(status) => {
            props.setStatus?.(status);
            // Two undefined values keep the shop and the saved state, since the status is the
            // third parameter.
            changed(undefined, undefined, status);
          }}
        >
          {stateRow}
        </Chip>
      )}
    </ScrollView>
  );
}

/** A chip reading just "All" would not say what it filters. */
function chipText(option: StateOption | undefined, all: string) {
  // Without an option there is no text either, so the chip shows the filter's title.
  const text = option && textOrKey(option.name);
  return !text || text === language.status_all ? all : text;
}

/**
 * Compares with undefined so that a total of 0 is still displayed.
 */
const stateRow = ({ name, totalData }: StateOption) => (
  <>
    <Text style={[TextStyles.semiBold, styles.name]}>{textOrKey(name)}</Text>
    {totalData !== undefined && <Text style={TextStyles.regular14GreyDark}>{totalData}</Text>}
  </>
);

type ChipProps<Option> = {
  text: string;
  options: readonly Option[];
  /**
   * Marks the matching row in the sheet and colours the chip's border unless it stands for "all".
   */
  chosen?: Option;
  onPick: (option: Option) => void;
  children: (option: Option) => ReactNode;
};

/**
 * A button that opens a bottom sheet with its options. The caller supplies the text and, as a
 * function child, the content of each row, so the same chip serves both shops and states.
 */
function Chip<Option extends { id: Id }>({ text, options, chosen, onPick, children }: ChipProps<Option>) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touch
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[styles.chip, (isOpen || !isAll(chosen)) && styles.active]}
      >
        <Text numberOfLines={1} style={[TextStyles.smallSemiBold, styles.text]}>
          {text}
        </Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} container={styles.arrow} />
      </Touch>
      <Modal place="bottom" isVisible={isOpen} onClose={() => setOpen(false)} backdropOpacity={0.1}>
        <ScrollView style={styles.sheet} contentContainerStyle={styles.options}>
          {options.map((option) => {
            // Compares ids rather than objects, so the mark survives when the options are loaded
            // again or copied with totals.
            const isChosen = sameId(option.id, chosen?.id);
            return (
              <Touch
                key={option.id}
                aria-selected={isChosen}
                onPress={() => {
                  // Closes the sheet on any pick. Choosing the option that is already marked calls
                  // `onPick` again too, so a caller may be told of an unchanged value.
                  setOpen(false);
                  onPick(option);
                }}
                style={[styles.option, isChosen && styles.chosen]}
              >
                {children(option)}
              </Touch>
            );
          })}
        </ScrollView>
        <View style={styles.end} />
      </Modal>
    </>
  );
}

/**
 * The entry with id 0 stands for "all", as a number or as the text '0'. It counts as no filter,
 * just like a missing option, so the chip gets no highlight.
 */
const isAll = (option?: { id: Id }) => !option || Number(option.id) === 0;

/**
 * `sheet` may shrink but not grow, so a short list stays low and a long one scrolls within the
 * sheet.
 */
const styles = StyleSheet.create({
  bar: { marginHorizontal: -SPACE.l, flexGrow: 0 },
  chips: { gap: SPACE.s, paddingHorizontal: SPACE.l },
  chip: {
    height: 36,
    maxWidth: 220,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingLeft: SPACE.m,
    paddingRight: SPACE.s,
    borderWidth: 1,
    borderColor: WHITE1,
    borderRadius: 18,
    backgroundColor: WHITE1,
  },
  active: { borderColor: PRIMARY_COLOR },
  text: { flexShrink: 1 },
  arrow: { width: 18, height: 18 },
  sheet: { flexGrow: 0, flexShrink: 1 },
  options: { paddingHorizontal: SPACE.l },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    paddingHorizontal: SPACE.s,
    borderBottomWidth: 1,
    borderBottomColor: GRAY3,
  },
  chosen: { backgroundColor: BLUE_LIGHT },
  name: { flex: 1 },
  end: { height: SPACE.l },
});
