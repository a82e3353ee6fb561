import { GET_MOBILE_NAVIGATION_V1_ACTION, SORT_MOBILE_NAVIGATION_V1_ACTION } from '@/actions/ServiceFacade';
import { LinkName, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { AppList } from '../AppList';
import { readLinkTypes } from '../choices';

export function MobileNavigationV1() {
  const { navigationNotFound, addNavigation, updateNavigation } = language.modMobileStore;
  const { data: listTypeLink = [] } = useRecord(readLinkTypes);
  return (
    <AppList
      module="mobile_store_navigation"
      read={GET_MOBILE_NAVIGATION_V1_ACTION}
      sort={SORT_MOBILE_NAVIGATION_V1_ACTION}
      empty={navigationNotFound}
      addLabel="modMobileStore.addNavigation"
      rowOf={({ title, link_type_name }) => ({ title, children: <LinkName name={link_type_name} /> })}
      onAdd={() =>
        NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
          screen: 'FORM_MOBILE_NAVIGATION_V1_SCREEN',
          params: { title: addNavigation, listTypeLink },
        })
      }
      onOpen={(entry) =>
        NavigationService.navigate('MOBILE_STORE_NAVIGATOR', {
          screen: 'DETAIL_MOBILE_NAVIGATION_V1_SCREEN',
          params: { ...entry, title: updateNavigation, listTypeLink },
        })
      }
    />
  );
}
