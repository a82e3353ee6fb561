import { StyleSheet, View } from 'react-native';
import {
  GET_GRAB_FOOD_LOGS_ACTION,
  GET_GRAB_FOOD_MENU_ACTION,
  type GrabFoodLogRecord,
  type GrabFoodStoreRecord,
} from '@/actions/ServiceFacade';
import { Page, screen, StaleFrame, TabShell, useRecord } from '@/components/SharedComponents';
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
  const listing = useRecord<GrabFoodStoreRecord>(() => GET_GRAB_FOOD_MENU_ACTION());
  const logs = useRecord<GrabFoodLogRecord[]>(() => GET_GRAB_FOOD_LOGS_ACTION());
  const { data: store, replace, reload } = listing;
  const { modGlobal, modMarketplace } = language;

  if (!store) return <Page record={listing} />;
  if (!store.group_menu?.length)
    return (
      <StaleFrame record={listing}>
        <FirstMenu store={store} reload={() => void reload()} />
      </StaleFrame>
    );
  return (
    <ListingContext value={{ store, replace, reload }}>
      <View style={styles.screen}>
        <TabShell
          record={listing}
          tabs={[
            { name: 'MENU_SCREEN', title: modGlobal.menu, screen: screens.menu },
            { name: 'PROMOTION_SCREEN', title: modMarketplace.promotion, screen: screens.promotion },
            { name: 'OPEN_HOUR_SCREEN', title: modMarketplace.openHours, screen: screens.openHours },
          ]}
        />
        <PushPanel
          store={store}
          logs={logs}
          onPushed={(pushed) => {
            replace(pushed);
            void logs.reload();
          }}
        />
      </View>
    </ListingContext>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
