import {
  GET_NAVIGATION_MOBILE_STORE_ACTION,
  SORT_NAVIGATION_MOBILE_STORE_ACTION,
  type MobileNavigationLink,
} from '@/actions/ServiceFacade';
import { ic_navigasi_empty } from '@/assets/builder';
import { EditIcon, Icon, OrderedList, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR } from '@/theme';
import { useRecordDialog } from '../kit/useRecordDialog';
import { iconNavigation } from './links';
import { ModalFormNavigation } from './ModalFormNavigation';

export function NavigationMobileStore() {
  const form = useRecordDialog<MobileNavigationLink>();
  return (
    <>
      <OrderedList<MobileNavigationLink>
        read={GET_NAVIGATION_MOBILE_STORE_ACTION}
        sort={(order) => SORT_NAVIGATION_MOBILE_STORE_ACTION(order)}
        empty={language.modMobileStore.noNavigationYet}
        emptyPicture={ic_navigasi_empty}
        onAdd={() => form.open()}
        addLabel="modMobileStore.addNavigation"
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
            aside={<EditIcon onPress={() => form.open(link)} />}
          />
        )}
      </OrderedList>
      <ModalFormNavigation key={form.key} {...form.dialog} />
    </>
  );
}
