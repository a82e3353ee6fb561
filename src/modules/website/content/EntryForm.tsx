import { DeleteRecord, FormScreen, Input, useDraft } from '@/components/SharedComponents';

type Answer = Promise<{ status: boolean }>;

type Props<Texts> = {
  /** The two texts, as they are stored; empty for a new entry. */
  start: Texts;
  titles: { [Name in keyof Texts]: string };
  /** The first one is a name and no sentence. */
  isNamed?: boolean;
  onSave: (texts: Texts) => Answer;
  /** Absent for a new one. */
  onDelete?: () => Answer;
  reload?: () => void;
};

/** A short text of the web shop: who or what it is about, and what is said. */
export function EntryForm<Texts extends Record<string, string>>(props: Props<Texts>) {
  const { start, titles, isNamed, onSave, onDelete, reload } = props;
  const draft = useDraft(start);
  const names = Object.keys(titles);
  const isReady = onDelete ? draft.isChanged : names.every((name) => draft.values[name]);
  return (
    <FormScreen reload={reload} onSave={isReady ? () => onSave(draft.values) : undefined}>
      {names.map((name, place) => (
        <Input
          key={name}
          title={titles[name]}
          multiline={place > 0 || !isNamed}
          value={draft.values[name]}
          onChangeText={(text) => draft.set({ [name]: text } as Partial<Texts>)}
        />
      ))}
      {onDelete && <DeleteRecord onDelete={onDelete} reload={reload} />}
    </FormScreen>
  );
}
