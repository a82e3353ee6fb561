import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_TERM_CONDITION_ACTION } from '@/actions/ServiceFacade';
import {
  closeThen,
  Foot,
  FootButton,
  Icon,
  ImageScale,
  Page,
  useSingleFlight,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GREEN1, GREEN_LIGHT2, IMG_PPOB_ACTIVATION, SPACE, TextStyles, TRANSPARENT } from '@/theme';
import { ModalTermCondition } from './widgets';

export function Invitation() {
  const [terms, setTerms] = useState('');
  const [isReading, setReading] = useState(false);
  const [start, isStarting] = useSingleFlight(async () => {
    const { status, data } = await GET_TERM_CONDITION_ACTION();
    if (!status) return;
    setTerms(data.tnc ?? '');
    setReading(true);
  });
  const topUp = () =>
    NavigationService.navigate('PPOB_NAVIGATOR', {
      screen: 'PPOB_TOPUP',
      params: { from: 'ppob_activation' },
    });
  return (
    <Page
      foot={
        <Foot>
          <FootButton
            title={language.ppob_activation_ok}
            disabled={isStarting}
            onPress={start}
            color={GREEN1}
          />
        </Foot>
      }
    >
      <View style={styles.band}>
        <ImageScale source={IMG_PPOB_ACTIVATION} resizeMode="contain" style={styles.picture} />
      </View>
      <Point icon="shopping-bag" text={language.ppob_activation_merchant} />
      <Point icon="clock" text={language.ppob_activation_process} />
      <ModalTermCondition
        isVisible={isReading}
        tnc={terms}
        onClose={() => setReading(false)}
        onNext={() => closeThen(() => setReading(false), topUp)}
      />
    </Page>
  );
}

const Point = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.point}>
    <Icon name={icon} color={GREEN1} container={styles.icon} />
    <Text style={[TextStyles.regular1, styles.text]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  band: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: GREEN_LIGHT2,
  },
  picture: { width: 100, height: 117, backgroundColor: TRANSPARENT },
  point: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  icon: { width: 40, height: 40, borderRadius: 20, backgroundColor: GREEN_LIGHT2 },
  text: { flex: 1 },
});
