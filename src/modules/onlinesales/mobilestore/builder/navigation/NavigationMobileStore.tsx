import {
  GET_NAVIGATION_MOBILE_STORE_ACTION,
  SORT_NAVIGATION_MOBILE_STORE_ACTION,
  type MobileNavigationLink,
} from '@/actions/ServiceFacade';
import { ic_navigasi_empty } from '@/assets/builder';
import { Icon, Row, SortScreen, sorting, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR } from '@/theme';
import { useRecordDialog } from '../kit/useRecordDialog';
import { iconNavigation } from './links';
import { ModalFormNavigation } from './ModalFormNavigation';

const NONE: MobileNavigationLink[] = [];

const saveOrder = sorting(
  SORT_NAVIGATION_MOBILE_STORE_ACTION,
  () => GET_NAVIGATION_MOBILE_STORE_ACTION(),
  (sorted_ids) => ({ sorted_ids }),
);

export function NavigationMobileStore() {
  const record = useRecord<MobileNavigationLink[]>(() => GET_NAVIGATION_MOBILE_STORE_ACTION());
  const form = useRecordDialog<MobileNavigationLink>();
  return (
    <>
      <SortScreen
        rows={record.data ?? NONE}
        record={record}
        empty={language.modMobileStore.noNavigationYet}
        emptyPicture={ic_navigasi_empty}
        onAdd={() => form.open()}
        addLabel="modMobileStore.addNavigation"
        onSave={saveOrder}
      >
        {(link, handle) => (
          <Row
            left={
              <>
                {handle}
                <Icon
                  name={iconNavigation(link.link_type_id)}
                  color={PRIMARY_COLOR}
                  container={{ width: 24 }}
                />
              </>
            }
            title={link.title || '-'}
            subtitle={link.link_type_name}
            aside={<Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => form.open(link)} />}
          />
        )}
      </SortScreen>
      <ModalFormNavigation key={form.key} {...form.dialog} />
    </>
  );
}
