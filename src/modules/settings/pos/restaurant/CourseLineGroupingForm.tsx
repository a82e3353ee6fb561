import {
  ADD_COURSE_LINE_GROUPING_ACTION,
  DELETE_COURSE_LINE_GROUPING_ACTION,
  EDIT_COURSE_LINE_GROUPING_ACTION,
  GET_COURSE_LINE_GROUPING_ACTION,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';

export function FormCourseLineGrouping() {
  const draft = useDraft({ name: '' });
  return (
    <FormScreen onSave={draft.values.name ? () => ADD_COURSE_LINE_GROUPING_ACTION(draft.values) : undefined}>
      <Input title={language.name} {...draft.text('name')} />
    </FormScreen>
  );
}

const saveCourse = update(EDIT_COURSE_LINE_GROUPING_ACTION, {
  read: (id: Id) => readRow(GET_COURSE_LINE_GROUPING_ACTION, id),
  values: ({ name }) => ({ name }),
});

export function DetailCourseLineGrouping() {
  const { id, name } = useParams('POS_NAVIGATOR', 'DETAIL_COURSE_LINE_GROUPING_SCREEN');
  const draft = useDraft({ name });
  return (
    <FormScreen onSave={draft.isChanged ? () => saveCourse(draft, id) : undefined}>
      <Input title={language.name} {...draft.text('name')} />
      <DeleteRecord onDelete={() => DELETE_COURSE_LINE_GROUPING_ACTION(id)} />
    </FormScreen>
  );
}
