import { ADD_LAYOUT_RESTO_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useDraft, useStack } from '@/components/SharedComponents';
import { LayoutFields, layoutBody, layoutOf } from './LayoutFields';

/** Adds a room with its tables, then opens the grid editor for it. */
export function FormLayout() {
  const stack = useStack('POS_NAVIGATOR');
  const draft = useDraft(layoutOf());
  const isReady = draft.values.name !== '' && draft.values.tables.length > 0;
  return (
    <FormScreen
      onSave={isReady ? () => ADD_LAYOUT_RESTO_ACTION(layoutBody(draft.values)) : undefined}
      onSaved={({ data }) =>
        data?.id ? stack.replace('VIEW_LAYOUT_SCREEN', { id: data.id }) : stack.goBack()
      }
    >
      <LayoutFields draft={draft} />
    </FormScreen>
  );
}
