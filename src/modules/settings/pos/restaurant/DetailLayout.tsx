import {
  DELETE_LAYOUT_RESTO_ACTION,
  EDIT_LAYOUT_RESTO_ACTION,
  GET_DETAIL_LAYOUT_RESTO_ACTION,
  GET_LAYOUT_RESTO_ACTION,
  type RestoLayout,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  saveLatest,
  SideButton,
  useDraft,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { NotRead } from '../../NotRead';
import { arrangeTitle } from './grid';
import { LayoutFields, layoutBody, layoutOf } from './LayoutFields';

export function DetailLayout() {
  const { id, name, table_name } = useParams('POS_NAVIGATOR', 'DETAIL_LAYOUT_SCREEN');
  const stack = useStack('POS_NAVIGATOR');
  const draft = useDraft(layoutOf({ name, table_name }));
  const record = useRecord<RestoLayout>(() => GET_DETAIL_LAYOUT_RESTO_ACTION(id), {
    key: [id, name, table_name],
  });
  const layout = record.data;

  const save = () =>
    saveLatest(
      () => readRow(GET_LAYOUT_RESTO_ACTION({ per_page: 999 }), id),
      (latest) => EDIT_LAYOUT_RESTO_ACTION(layoutBody(draft.over(layoutOf(latest))), id),
    );

  /** Prefers the response's values, since the service may normalise the input. */
  function showSaved({ data }: { data?: RestoLayout | null }) {
    const saved = { name: draft.values.name, table_name: draft.values.tables.join(','), ...data };
    stack.setParams({ title: saved.name, name: saved.name, table_name: saved.table_name });
    draft.dropSaved();
  }
  const arrange = () =>
    layout &&
    stack.navigate('VIEW_LAYOUT_SCREEN', {
      ...layout,
      title: arrangeTitle(layout),
      reload: () => void record.reload(),
    });

  return (
    <FormScreen onSave={draft.isChanged && draft.values.name ? save : undefined} onSaved={showSaved}>
      <LayoutFields draft={draft} />
      {/* Only saved tables can be placed on the grid. */}
      <SideButton
        title={language.setLayout}
        iconBefore={{ name: 'grid', size: 16 }}
        disabled={draft.isChanged || !layout || record.isStale}
        onPress={arrange}
      />
      <NotRead record={record} />
      <DeleteRecord onDelete={() => DELETE_LAYOUT_RESTO_ACTION(id)} />
    </FormScreen>
  );
}
