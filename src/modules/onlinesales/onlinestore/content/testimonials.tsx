import {
  ADD_TESTIMONIAL_ACTION,
  DELETE_TESTIMONIAL_ACTION,
  GET_TESTIMONIAL_ACTION,
  SORT_TESTIMONIAL_ACTION,
  UPDATE_TESTIMONIAL_ACTION,
  type TestimonialRecord,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { NavigationService } from '@/services/NavigationService';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { EntryForm } from './EntryForm';
import { EntryList } from './EntryList';

const titles = () => ({ name: language.name, message: language.message });

const textsOf = (testimonial?: TestimonialRecord) => ({
  name: testimonial?.name ?? '',
  message: testimonial?.message ?? '',
});

const saveTestimonial = update(UPDATE_TESTIMONIAL_ACTION, {
  read: (id: Id) => readRow(GET_TESTIMONIAL_ACTION, id),
  values: textsOf,
});

export const TestiList = () => (
  <EntryList<TestimonialRecord>
    title={language.testi}
    read={GET_TESTIMONIAL_ACTION}
    sort={SORT_TESTIMONIAL_ACTION}
    textsOf={({ name, message }) => [name, message]}
    icon="chatbubble-ellipses-outline"
    onOpen={(testimonial) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
        screen: 'DETAIL_TESTI_SCREEN',
        params: { ...testimonial, title: testimonial.name },
      })
    }
    onAdd={() => NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'FORM_TESTI_SCREEN' })}
    addLabel="addTestimonial"
  />
);

export const TestiForm = () => (
  <EntryForm
    start={textsOf()}
    titles={titles()}
    isNamed
    onSave={({ values }) => ADD_TESTIMONIAL_ACTION(values)}
  />
);

export function TestiDetail() {
  const testimonial = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_TESTI_SCREEN');
  return (
    <EntryForm
      start={textsOf(testimonial)}
      titles={titles()}
      isNamed
      onSave={(draft) => saveTestimonial(draft, testimonial.id)}
      onDelete={() => DELETE_TESTIMONIAL_ACTION(testimonial.id)}
    />
  );
}
