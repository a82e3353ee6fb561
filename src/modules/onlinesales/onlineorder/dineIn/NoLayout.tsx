import { StyleSheet } from 'react-native';
import { IMG_NO_BANNER_DINEIN } from '@/assets/empty';
import { MainButton, EmptyOrError, useCloseThen } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE } from '@/theme';

const openPosSettings = () => NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen: 'POS_SCREEN' });

/** Table banners need a restaurant layout, which is set up in the POS settings. */
export function NoLayout() {
  const closeAnd = useCloseThen();
  return (
    <>
      <EmptyOrError text={language.modOnlineOrder.noResLayout} picture={IMG_NO_BANNER_DINEIN} />
      <MainButton
        title={language.modOnlineOrder.setResLayout}
        onPress={() => closeAnd(openPosSettings)}
        containerStyle={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { margin: SPACE.l, marginTop: 0 } });
