import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { IMG_NO_PRODUCT } from '@/assets/empty';
import { ImageScale, MainButton, Page } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GREEN1, SPACE, TextStyles } from '@/theme';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';

/** Prompts a newly accepted store to set up its first menu. */
export function FirstMenu({ store }: { store: GrabFoodStoreRecord }) {
  const mayChange = useCanEditFoodDelivery();
  const { partnerMenu } = language;
  const setUp = () =>
    NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
      screen: 'GRAB_FOOD_WIZARD_SCREEN',
      params: { title: partnerMenu.setUp, grabFoodStore: store },
    });
  return (
    <Page style={styles.page}>
      <ImageScale source={IMG_NO_PRODUCT} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text role="heading" style={[TextStyles.bold2, styles.text]}>
          {partnerMenu.noMenu}
        </Text>
        <Text style={[TextStyles.regular14GreyDark, styles.text]}>{partnerMenu.noMenuDesc}</Text>
      </View>
      {mayChange && (
        <MainButton
          title={partnerMenu.setUp}
          onPress={setUp}
          containerStyle={styles.button}
          style={{ backgroundColor: GREEN1 }}
        />
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { justifyContent: 'center', alignItems: 'center', gap: SPACE.xl },
  picture: { width: 240, height: 150 },
  texts: { gap: SPACE.s, maxWidth: 360 },
  text: { textAlign: 'center' },
  button: { height: 44, minWidth: 220 },
});
