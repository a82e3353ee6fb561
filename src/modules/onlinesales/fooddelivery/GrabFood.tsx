import { StyleSheet, View } from 'react-native';
import { GET_GRAB_FOOD_LOGS_ACTION, GET_GRAB_FOOD_MENU_ACTION } from '@/actions/ServiceFacade';
import { Page, RecordFrame, screen, TabShell, usePagedList, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ListingContext } from './shared/listing';
import { FirstMenu } from './main/FirstMenu';
import { PushPanel } from './main/PushPanel';

const screens = {
  menu: screen(() => import('./menu/GrabFoodMenu'), 'GrabFoodMenu'),
  promotion: screen(() => import('./campaigns/GrabFoodPromotion'), 'GrabFoodPromotion'),
  openHours: screen(() => import('./hours/GrabFoodOpenHours'), 'GrabFoodOpenHours'),
};

/** The tabs are shown once the GrabFood menu has a section. */
export function GrabFood() {
  const listing = useRecord(GET_GRAB_FOOD_MENU_ACTION);
  const logs = usePagedList(GET_GRAB_FOOD_LOGS_ACTION);
  const { data: store } = listing;
  const { modGlobal, modMarketplace } = language;

  if (!store) return <Page record={listing} />;
  if (!store.group_menu?.length)
    return (
      <RecordFrame record={listing}>
        <FirstMenu store={store} />
      </RecordFrame>
    );
  return (
    <ListingContext value={{ ...listing, store }}>
      <View style={styles.screen}>
        <TabShell
          record={listing}
          tabs={[
            { name: 'MENU_SCREEN', title: modGlobal.menu, screen: screens.menu },
            { name: 'PROMOTION_SCREEN', title: modMarketplace.promotion, screen: screens.promotion },
            { name: 'OPEN_HOUR_SCREEN', title: modMarketplace.openHours, screen: screens.openHours },
          ]}
        />
        <PushPanel store={store} logs={logs} />
      </View>
    </ListingContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
