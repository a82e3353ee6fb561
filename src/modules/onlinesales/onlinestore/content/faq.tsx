import {
  ADD_FAQ_ACTION,
  DELETE_FAQ_ACTION,
  GET_FAQ_ACTION,
  SORT_FAQ_ACTION,
  UPDATE_FAQ_ACTION,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { EntryForm } from './EntryForm';
import { EntryList } from './EntryList';

const titles = () => ({ question: language.question, answer: language.answer });

export const FaqList = () => (
  <EntryList
    title={language.faq}
    read={GET_FAQ_ACTION}
    sort={SORT_FAQ_ACTION}
    textsOf={({ question, answer }) => [question, answer]}
    icon="headset-outline"
    onOpen={(faq, reload) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', {
        screen: 'DETAIL_FAQ_SCREEN',
        params: { ...faq, reload },
      })
    }
    onAdd={(reload) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'FORM_FAQ_SCREEN', params: { reload } })
    }
    addLabel="addFaq"
  />
);

export function FaqForm() {
  const { reload } = useParams('ONLINE_STORE_NAVIGATOR', 'FORM_FAQ_SCREEN');
  return (
    <EntryForm
      start={{ question: '', answer: '' }}
      titles={titles()}
      onSave={(texts) => ADD_FAQ_ACTION(texts)}
      reload={reload}
    />
  );
}

export function FaqDetail() {
  const params = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_FAQ_SCREEN');
  const { id, question, answer, reload } = params;
  return (
    <EntryForm
      start={{ question: question ?? '', answer: answer ?? '' }}
      titles={titles()}
      onSave={(texts) => UPDATE_FAQ_ACTION(texts, id)}
      onDelete={() => DELETE_FAQ_ACTION(id)}
      reload={reload}
    />
  );
}
