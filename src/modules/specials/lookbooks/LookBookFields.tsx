import type { LookBookGroupRecord } from '@/actions/ServiceFacade';
import { Input, SwitchLabel, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { LookBookValues } from './lookBook';

type Props = { draft: Draft<LookBookValues>; groups?: readonly LookBookGroupRecord[] };

/** Those that fit what is typed; all of them while it names one, so that another can be chosen. */
function offered(groups: readonly LookBookGroupRecord[], typed: string) {
  const text = typed.trim().toLowerCase();
  const names = groups.map(({ name }) => name);
  const isKnown = names.some((name) => name.toLowerCase() === text);
  return isKnown ? names : names.filter((name) => name.toLowerCase().includes(text));
}

export function LookBookFields({ draft, groups = [] }: Props) {
  const names = offered(groups, draft.values.group);
  return (
    <>
      <Input title={language.modGlobal.name} {...draft.text('name')} />
      <Input
        title={language.group}
        desc={language.modProduct.chooseNewGroup}
        alwaysShowSuggestions
        suggestions={names.length ? names.map((value) => ({ value })) : undefined}
        {...draft.text('group')}
      />
      <SwitchLabel label={language.modProduct.publishThisItemWeb} {...draft.flag('published')} />
    </>
  );
}
