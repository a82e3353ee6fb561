import {
  ADD_TESTIMONIAL_ACTION,
  DELETE_TESTIMONIAL_ACTION,
  GET_TESTIMONIAL_ACTION,
  SORT_TESTIMONIAL_ACTION,
  UPDATE_TESTIMONIAL_ACTION,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { EntryForm } from './EntryForm';
import { EntryList } from './EntryList';

const titles = () => ({ name: language.name, message: language.message });

export const TestiList = () => (
  <EntryList
    title={language.testi}
    read={GET_TESTIMONIAL_ACTION}
    sort={SORT_TESTIMONIAL_ACTION}
    textsOf={({ name, message }) => [name, message]}
    icon="chatbubble-ellipses-outline"
    onOpen={(testimonial, reload) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
        screen: 'DETAIL_TESTI_SCREEN',
        params: { ...testimonial, reload, title: testimonial.name },
      })
    }
    onAdd={(reload) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
        screen: 'FORM_TESTI_SCREEN',
        params: { reload },
      })
    }
    addLabel="addTestimonial"
  />
);

export function TestiForm() {
  const { reload } = useParams('ONLINE_STORE_NAVIGATOR', 'FORM_TESTI_SCREEN');
  return (
    <EntryForm
      start={{ name: '', message: '' }}
      titles={titles()}
      isNamed
      onSave={(texts) => ADD_TESTIMONIAL_ACTION(texts)}
      reload={reload}
    />
  );
}

export function TestiDetail() {
  const params = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_TESTI_SCREEN');
  const { id, name, message, reload } = params;
  return (
    <EntryForm
      start={{ name: name ?? '', message: message ?? '' }}
      titles={titles()}
      isNamed
      onSave={(texts) => UPDATE_TESTIMONIAL_ACTION(texts, id)}
      onDelete={() => DELETE_TESTIMONIAL_ACTION(id)}
      reload={reload}
    />
  );
}
