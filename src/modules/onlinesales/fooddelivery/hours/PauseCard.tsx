import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { UPDATE_GRAB_FOOD_PAUSE_STATUS_ACTION } from '@/actions/ServiceFacade';
import { AnimateIn, ModalConfirm, Section, SwitchLabel, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GREEN1, RED, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { useListing } from '../shared/listing';

/** Pause options; the one without a length lasts until the store is reopened manually. */
const pauses = () => {
  const { tempClosed } = language.modMarketplace;
  const { minutes, hoursSingular, hours } = language.modGlobal;
  return [
    { length: '30min', text: `${tempClosed} 30 ${minutes}` },
    { length: '1h', text: `${tempClosed} 1 ${hoursSingular}` },
    { length: '24h', text: `${tempClosed} 24 ${hours}` },
    { length: undefined, text: tempClosed },
  ];
};

/** Pauses and reopens the store on GrabFood. */
export function PauseCard({ isLocked }: { isLocked: boolean }) {
  const { store, replace } = useListing();
  const [isChoosing, setChoosing] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const { modGlobal, modMarketplace } = language;
  const isOpen = !isOn(store.isPause);
  const paused = pauses().find(({ length }) => length === (store.duration_pause || undefined));

  async function save(is_pause: 0 | 1, duration_pause?: string) {
    const body = { store_grabfood_id: store.id, is_pause, duration_pause };
    const { status, data } = await UPDATE_GRAB_FOOD_PAUSE_STATUS_ACTION(body);
    // The answer may come without the menu.
    if (status) replace(data && { ...data, group_menu: data.group_menu ?? store.group_menu });
  }

  function pause(length?: string) {
    setChoosing(false);
    void save(1, length);
  }

  return (
    <Section title={modMarketplace.openHours}>
      <SwitchLabel
        label={isOpen ? modGlobal.open : paused?.text}
        value={isOpen}
        disabled={isLocked}
        textStyle={[TextStyles.bold, { color: isOpen ? GREEN1 : RED }]}
        onSwitch={(opens) => (opens ? setAsking(true) : setChoosing(true))}
      />
      {isChoosing && (
        <AnimateIn duration={300}>
          <View role="menu">
            {pauses().map(({ length, text }) => (
              <Touch key={text} role="menuitem" onPress={() => pause(length)} style={styles.choice}>
                <Text style={TextStyles.semiBold}>{text}</Text>
              </Touch>
            ))}
          </View>
        </AnimateIn>
      )}
      <ModalConfirm
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        delay={500}
        onConfirm={() => void save(0, '30min')}
        text={modMarketplace.confirmReopenStore}
        btnNoText={modGlobal.later}
        btnYesText={modMarketplace.yesOpenNow}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  choice: {
    minHeight: 44,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: GRAY1,
    paddingVertical: SPACE.s,
  },
});
