import { ADD_LAYOUT_RESTO_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useDraft, useStack } from '@/components/SharedComponents';
import { LayoutFields, layoutBody, type LayoutValues } from './LayoutFields';
import { arrangeTitle } from './grid';

const empty: LayoutValues = { name: '', tables: [] };

/** Adds a room with its tables, then opens the grid editor for it. */
export function FormLayout() {
  const stack = useStack('POS_NAVIGATOR');
  const draft = useDraft(empty);
  const isReady = draft.values.name !== '' && draft.values.tables.length > 0;
  return (
    <FormScreen
      onSave={isReady ? () => ADD_LAYOUT_RESTO_ACTION(layoutBody(draft.values)) : undefined}
      onSaved={({ data }) =>
        data?.id
          ? stack.replace('VIEW_LAYOUT_SCREEN', { ...data, title: arrangeTitle(data) })
          : stack.goBack()
      }
    >
      <LayoutFields draft={draft} />
    </FormScreen>
  );
}
