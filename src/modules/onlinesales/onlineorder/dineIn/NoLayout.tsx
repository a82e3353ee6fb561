import { StyleSheet } from 'react-native';
import { IMG_NO_BANNER_DINEIN } from '@/assets/empty';
import { MainButton, EmptyOrError, useCloseThen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import { SPACE } from '@/theme';
import { isOn } from '@/utils';

const openLayouts = () =>
  NavigationService.navigate('DASHBOARD_NAVIGATOR', {
    screen: 'POS_SCREEN',
    params: { screen: 'RESTO_MODE_SCREEN' },
  });

/** Table banners need a layout, which only the POS settings of a restaurant have. */
export function NoLayout() {
  const closeAnd = useCloseThen();
  const hasTables = isOn(useSelectedStore().pos_resto_mode);
  return (
    <>
      <EmptyOrError text={language.modOnlineOrder.noResLayout} picture={IMG_NO_BANNER_DINEIN} />
      {hasTables && (
        <MainButton
          title={language.modOnlineOrder.setResLayout}
          onPress={() => closeAnd(openLayouts)}
          containerStyle={styles.button}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ button: { margin: SPACE.l, marginTop: 0 } });
