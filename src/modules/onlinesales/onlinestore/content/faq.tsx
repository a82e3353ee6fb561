import {
  ADD_FAQ_ACTION,
  DELETE_FAQ_ACTION,
  GET_FAQ_ACTION,
  SORT_FAQ_ACTION,
  UPDATE_FAQ_ACTION,
  type FaqRecord,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { NavigationService } from '@/services/NavigationService';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { EntryForm } from './EntryForm';
import { EntryList } from './EntryList';

const titles = () => ({ question: language.question, answer: language.answer });

const textsOf = (faq?: FaqRecord) => ({ question: faq?.question ?? '', answer: faq?.answer ?? '' });

const saveFaq = update(UPDATE_FAQ_ACTION, {
  read: (id: Id) => readRow(GET_FAQ_ACTION, id),
  values: textsOf,
});

export const FaqList = () => (
  <EntryList<FaqRecord>
    title={language.faq}
    read={GET_FAQ_ACTION}
    sort={SORT_FAQ_ACTION}
    textsOf={({ question, answer }) => [question, answer]}
    icon="headset-outline"
    onOpen={(faq) =>
      NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'DETAIL_FAQ_SCREEN', params: faq })
    }
    onAdd={() => NavigationService.navigate('ONLINE_STORE_NAVIGATOR', { screen: 'FORM_FAQ_SCREEN' })}
    addLabel="addFaq"
  />
);

export const FaqForm = () => (
  <EntryForm start={textsOf()} titles={titles()} onSave={({ values }) => ADD_FAQ_ACTION(values)} />
);

export function FaqDetail() {
  const faq = useParams('ONLINE_STORE_NAVIGATOR', 'DETAIL_FAQ_SCREEN');
  return (
    <EntryForm
      start={textsOf(faq)}
      titles={titles()}
      onSave={(draft) => saveFaq(draft, faq.id)}
      onDelete={() => DELETE_FAQ_ACTION(faq.id)}
    />
  );
}
