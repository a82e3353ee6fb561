import type { LookBookGroupRecord } from '@/actions/ServiceFacade';
import { Input, SwitchLabel, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { LookBookValues } from './lookBook';

type Props = { draft: Draft<LookBookValues>; groups?: readonly LookBookGroupRecord[] };

export const LookBookFields = ({ draft, groups }: Props) => (
  <>
    <Input title={language.modGlobal.name} {...draft.text('name')} />
    <Input
      title={language.group}
      desc={language.modProduct.chooseNewGroup}
      alwaysShowSuggestions
      suggestions={groups?.map(({ name }) => ({ value: name }))}
      {...draft.text('group')}
    />
    <SwitchLabel label={language.modProduct.publishThisItemWeb} {...draft.flag('published')} />
  </>
);
