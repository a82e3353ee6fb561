import {
  DELETE_LAYOUT_RESTO_ACTION,
  EDIT_LAYOUT_RESTO_ACTION,
  GET_DETAIL_LAYOUT_RESTO_ACTION,
  type RestoLayout,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  SideButton,
  useDraft,
  useParams,
  useRecord,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { arrangeTitle } from './grid';
import { LayoutFields, layoutBody, type LayoutValues } from './LayoutFields';

/** A room: its name, its tables, and the way to where they stand. */
export function DetailLayout() {
  const { id, name, reload } = useParams('POS_NAVIGATOR', 'DETAIL_LAYOUT_SCREEN');
  const stack = useStack('POS_NAVIGATOR');
  const record = useRecord<RestoLayout>(() => GET_DETAIL_LAYOUT_RESTO_ACTION(id), { key: id });
  const layout = record.data;
  const draft = useDraft<LayoutValues>({
    name: layout?.name ?? name,
    tables: layout?.items?.map((table) => table.name) ?? [],
  });

  async function follow({ data }: { data: RestoLayout }) {
    stack.setParams({ title: data.name });
    await record.reload();
  }
  const arrange = () =>
    layout &&
    stack.navigate('VIEW_LAYOUT_SCREEN', {
      ...layout,
      title: arrangeTitle(layout),
      reload: () => void record.reload(),
    });

  return (
    <FormScreen
      record={record}
      reload={reload}
      onSave={draft.isChanged ? () => EDIT_LAYOUT_RESTO_ACTION(layoutBody(draft.values), id) : undefined}
      onSaved={follow}
    >
      <LayoutFields draft={draft} />
      {/* Only tables that the service knows can be given a place. */}
      <SideButton
        title={language.setLayout}
        iconBefore={{ name: 'grid', size: 16 }}
        disabled={draft.isChanged}
        onPress={arrange}
      />
      <DeleteRecord onDelete={() => DELETE_LAYOUT_RESTO_ACTION(id)} reload={reload} />
    </FormScreen>
  );
}
