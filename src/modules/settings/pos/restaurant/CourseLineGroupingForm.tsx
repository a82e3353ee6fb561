import {
  ADD_COURSE_LINE_GROUPING_ACTION,
  DELETE_COURSE_LINE_GROUPING_ACTION,
  EDIT_COURSE_LINE_GROUPING_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

export function FormCourseLineGrouping() {
  const { reload } = useParams('POS_NAVIGATOR', 'FORM_COURSE_LINE_GROUPING_SCREEN');
  const draft = useDraft({ name: '' });
  return (
    <FormScreen
      reload={reload}
      onSave={draft.values.name ? () => ADD_COURSE_LINE_GROUPING_ACTION(draft.values) : undefined}
    >
      <Input title={language.name} {...draft.text('name')} />
    </FormScreen>
  );
}

export function DetailCourseLineGrouping() {
  const { id, name, reload } = useParams('POS_NAVIGATOR', 'DETAIL_COURSE_LINE_GROUPING_SCREEN');
  const draft = useDraft({ name });
  return (
    <FormScreen
      reload={reload}
      onSave={draft.isChanged ? () => EDIT_COURSE_LINE_GROUPING_ACTION(draft.values, id) : undefined}
    >
      <Input title={language.name} {...draft.text('name')} />
      <DeleteRecord onDelete={() => DELETE_COURSE_LINE_GROUPING_ACTION(id)} reload={reload} />
    </FormScreen>
  );
}
