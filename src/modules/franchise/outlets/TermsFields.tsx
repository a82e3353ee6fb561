/*
 * Loads the category and level lists and draws the inputs for an outlet's terms, shared by the
 * screens that add and edit outlets. The parent calls `useOutletLookups`, owns the draft and
 * passes both down; each input shows a value from the draft and writes its change back with `set`,
 * so nothing is stored here. The lock mode decides the titles and the notice.
 */
import { Text } from 'react-native';
import {
  GET_CATEGORY_FRANCHISOR_ACTION,
  GET_LEVEL_OUTLET_FRANCHISOR_ACTION,
  type OutletLookup,
} from '@/actions/ServiceFacade';
import {
  Input,
  Notice,
  Pair,
  RowsField,
  SwitchBar,
  useRecord,
  type Draft,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import type { Share, Terms } from './terms';

/**
 * Called by the parent rather than by `TermsFields`, because the edit screens also need the lists
 * to find the outlet's category and level by id.
 */
export const useOutletLookups = () => ({
  categories: useRecord<OutletLookup[]>(() => GET_CATEGORY_FRANCHISOR_ACTION({ per_page: 999 })),
  levels: useRecord<OutletLookup[]>(() => GET_LEVEL_OUTLET_FRANCHISOR_ACTION()),
});

type Props = Record<'categories' | 'levels', LoadedRecord<OutletLookup[]>> & {
  /**
   * Just these two members, so a draft with extra fields, such as the one that also holds
   * `url_outlet`, can be passed too.
   */
  draft: Pick<Draft<Terms>, 'values' | 'set'>;
  isSplitValid: boolean;
};

export function TermsFields({ categories, levels, draft, isSplitValid }: Props) {
  const { modFranchise, modGlobal } = language;
  const { values, set } = draft;
  const isDynamic = values.locking_cost === 'D';
  // Each text is a pair: the name of the mode, shown in bold, and what it means.
  const [mode, meaning] = isDynamic ? modFranchise.lockCostDynamicDesc : modFranchise.lockCostStaticDesc;
  // Props common to the four share inputs. The input reports a number but `Terms` keeps shares as
  // text, so 27.5 is stored as '27.5'.
  const share = (name: Share) => ({
    decimal: true as const,
    rightPlaceholder: '%',
    value: values[name],
    onChangeText: (typed: number) => set({ [name]: String(typed) }),
  });
  // The lock bar's handler ignores changes that the user didn't make; without that check, the bar
  // itself could write `locking_cost` and make an untouched draft look changed.
  return (
    <>
      <RowsField
        title={modFranchise.outletCategory}
        rows={categories}
        textOf={(row) => row.name}
        value={values.category && { id: values.category.id, value: values.category.name }}
        onChange={({ id, name }) => set({ category: { id, name } })}
      />
      <RowsField
        title={modFranchise.levelFranchise}
        rows={levels}
        textOf={(row) => row.name}
        value={values.level && { id: values.level.id, value: values.level.name }}
        onChange={({ id, name }) => set({ level: { id, name } })}
      />
      <SwitchBar
        title={modFranchise.lockingCost}
        bars={[modFranchise.static, modFranchise.dynamic]}
        index={isDynamic ? 1 : 0}
        onChange={(index, byUser) => byUser && set({ locking_cost: index === 1 ? 'D' : 'S' })}
      />
      <Notice
        kind={isDynamic ? 'warning' : 'info'}
        text={
          <>
            <Text style={TextStyles.bold}>{mode}</Text> {meaning}
          </>
        }
      />
      <Pair>
        <Input
          title={isDynamic ? modFranchise.suggestedProfit : modFranchise.profit}
          {...share('profit_indicator')}
        />
        <Input
          title={isDynamic ? modFranchise.suggestedFixOpex : modGlobal.fixOpex}
          {...share('fix_opex_indicator')}
        />
      </Pair>
      <Pair>
        <Input
          title={isDynamic ? modFranchise.suggestedCogsOther : modFranchise.cogsOther}
          {...share('hpp_indicator')}
        />
        <Input
          title={modFranchise.royalty}
          desc={isDynamic ? modFranchise.cantChangeFranchisee : undefined}
          {...share('royalty_indicator')}
        />
      </Pair>
      {!isSplitValid && <Notice kind="error" text={modFranchise.not100LockingCost} />}
    </>
  );
}
