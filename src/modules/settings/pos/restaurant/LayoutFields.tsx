import type { RestoLayout } from '@/actions/ServiceFacade';
import { Input, InputWords, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';

type LayoutValues = { name: string; tables: string[] };

export const layoutOf = ({ name = '', items = [] }: Partial<RestoLayout> = {}): LayoutValues => ({
  name,
  tables: items.map((table) => table.name),
});

export const layoutBody = ({ name, tables }: LayoutValues) => ({ name, table_numbers: tables.join(',') });

export const LayoutFields = ({ draft }: { draft: Draft<LayoutValues> }) => {
  const { tables } = draft.values;
  return (
    <>
      <Input title={language.name} {...draft.text('name')} />
      <InputWords
        title={language.tableNumber}
        desc={language.end_with_enter}
        words={tables}
        onAdd={(added) => draft.set({ tables: [...tables, ...added] })}
        onRemove={(place) => draft.set({ tables: tables.filter((_, index) => index !== place) })}
      />
    </>
  );
};
