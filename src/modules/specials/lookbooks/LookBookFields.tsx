import type { ReactNode } from 'react';
import type { LookBookGroupRecord } from '@/actions/ServiceFacade';
import {
  Input,
  lookupFailure,
  SwitchLabel,
  type Draft,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { LookBookValues } from './lookBook';

type Props = {
  draft: Draft<LookBookValues>;
  groups: LoadedRecord<LookBookGroupRecord[]>;
  children?: ReactNode;
};

/** The group names that match the text; all of them on an exact match, so that another can be chosen. */
function offered(groups: readonly LookBookGroupRecord[], typed: string) {
  const text = typed.trim().toLowerCase();
  const names = groups.flatMap(({ name }) => name || []);
  const isKnown = names.some((name) => name.toLowerCase() === text);
  return isKnown ? names : names.filter((name) => name.toLowerCase().includes(text));
}

export function LookBookFields({ draft, groups, children }: Props) {
  const names = offered(groups.data ?? [], draft.values.group);
  return (
    <>
      <Input title={language.modGlobal.name} {...draft.text('name')} />
      <Input
        title={language.group}
        desc={language.modProduct.chooseNewGroup}
        replacesText
        alwaysShowSuggestions
        suggestions={names.length ? names.map((value) => ({ value })) : undefined}
        {...lookupFailure(groups.phase, groups.reload)}
        {...draft.text('group')}
      />
      {children}
      <SwitchLabel label={language.modProduct.publishThisItemWeb} {...draft.flag('published')} />
    </>
  );
}
