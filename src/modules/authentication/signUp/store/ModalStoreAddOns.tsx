import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CheckBox, Icon, Modal, SaveButton, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, IcOnlineOrder, IcOnlineShop, IcResto, TextStyles } from '@/theme';
import { toggled } from '@/utils';

const ADD_ONS = [
  { name: 'restaurantAndCafe', about: 'restaurantAndCafeDesc', icon: IcResto },
  { name: 'onlineOrder', about: 'onlineOrderDesc', icon: IcOnlineOrder, isIncluded: true },
  { name: 'onlineStore', about: 'onlineStoreDesc', icon: IcOnlineShop },
] as const;

type AddOn = (typeof ADD_ONS)[number]['name'];

/** The chosen add-ons as request fields. */
export type StoreAddOns = { pos_resto_mode: 0 | 1; service_type_id: 4 | 5 };

type Props = { isVisible: boolean; onClose: () => void; onReady: (kind: StoreAddOns) => void };

export const ModalStoreAddOns = ({ isVisible, onClose, onReady }: Props) => (
  <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
    <Choice onClose={onClose} onReady={onReady} />
  </Modal>
);

/** Mounted only while the dialog is open, so the selection resets each time. */
function Choice({ onClose, onReady }: Omit<Props, 'isVisible'>) {
  const [chosen, setChosen] = useState<readonly AddOn[]>([]);
  const has = (name: AddOn) => chosen.includes(name);
  const flip = (name: AddOn) => setChosen(toggled(chosen, name));
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold1, styles.fill]}>
          {language.need_another_addition}
        </Text>
        <Icon name="x" size={24} label="cancel" onPress={onClose} />
      </View>
      {ADD_ONS.map(({ name, about, icon, ...addOn }) => {
        const isIncluded = 'isIncluded' in addOn;
        return (
          <Touch
            key={name}
            // Keyboards and screen readers use the checkbox; the row only enlarges the touch target.
            accessible={false}
            tabIndex={-1}
            role="none"
            disabled={isIncluded}
            onPress={() => flip(name)}
            style={styles.row}
          >
            <Image source={icon} style={styles.icon} />
            <View style={styles.fill}>
              <Text style={TextStyles.semiBold}>{language[name]}</Text>
              <Text style={TextStyles.regularSmallGreyDark}>{language[about]}</Text>
            </View>
            <CheckBox
              aria-label={language[name]}
              testID={name}
              value={isIncluded || has(name)}
              disabled={isIncluded}
              onChange={() => flip(name)}
            />
          </Touch>
        );
      })}
      <SaveButton
        title={language.store_ready}
        onPress={() =>
          onReady({
            pos_resto_mode: has('restaurantAndCafe') ? 1 : 0,
            service_type_id: has('onlineStore') ? 5 : 4,
          })
        }
        containerStyle={styles.ready}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, gap: 10 },
  head: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: GRAY1,
  },
  icon: { width: 40, height: 40, borderRadius: 20 },
  ready: { height: 44, marginTop: 6 },
});
