import { GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION, type MobileHighlight } from '@/actions/ServiceFacade';
import { ic_highlight_empty } from '@/assets/builder';
import { counted, language } from '@/languages';
import { useSearchedList } from '../kit/useSearchedList';
import { useRecordDialog } from '../kit/useRecordDialog';
import { ModalAddBeranda } from './ModalAddBeranda';
import { SectionPicker } from './SectionPicker';

export function DashboardHighlightMobileStore() {
  const list = useSearchedList(GET_DATA_HIGHLIGHT_MOBILE_STORE_ACTION);
  const confirmation = useRecordDialog<MobileHighlight>();
  return (
    <SectionPicker
      list={list}
      countOf={({ product_count }) => counted(product_count, 'product')}
      empty={language.modMobileStore.noHighlightYet}
      emptyPicture={ic_highlight_empty}
      onPress={confirmation.open}
    >
      <ModalAddBeranda key={confirmation.key} {...confirmation.dialog} />
    </SectionPicker>
  );
}
