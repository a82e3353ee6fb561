import { useState } from 'react';
import {
  GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION,
  GET_LOOKBOOKS_BY_GROUP_ACTION,
} from '@/actions/ServiceFacade';
import { ic_lookbook_empty } from '@/assets/builder';
import { usePagedList } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import type { Id } from '@/state/records';
import { useDetail } from '../kit/useDetail';
import { GroupChips } from './GroupChips';
import { ModalDetailLookBook } from './ModalDetailLookBook';
import { SectionPicker } from './SectionPicker';

export function DashboardLookbookMobileStore() {
  const [group, setGroup] = useState<Id>();
  const list = usePagedList(GET_LOOKBOOKS_BY_GROUP_ACTION, {
    query: { sort_column: 'id', sort_type: 'desc', look_book_group_id: group },
  });
  const detail = useDetail(GET_DETAIL_LOOKBOOK_MOBILE_STORE_ACTION);
  return (
    <SectionPicker
      list={list}
      imageOf={({ photo_md }) => photo_md}
      countOf={({ product_count }) => counted(product_count, 'product')}
      empty={language.modMobileStore.noLookbookYet}
      emptyPicture={ic_lookbook_empty}
      onPress={({ id }) => detail.show(id)}
      reading={detail.reading}
      top={<GroupChips group={group} onChange={setGroup} />}
    >
      <ModalDetailLookBook key={detail.key} {...detail.dialog} />
    </SectionPicker>
  );
}
