import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { MobileHighlight } from '@/actions/ServiceFacade';
import { ModalConfirm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { img_empty_other } from '../kit/looks';
import type { OpeningProps } from '../kit/useRecordDialog';
import { useAddSection } from './useAddSection';

export function ModalAddBeranda({ record, isVisible, onClose }: OpeningProps<MobileHighlight>) {
  const { add, alertAddHighlight, cancel } = language.modMobileStore;
  const store = useAddSection('HP');
  return (
    <ModalConfirm
      isVisible={isVisible}
      onClose={onClose}
      delay={350}
      onConfirm={() => record && void store(record.id)}
      btnNoText={cancel}
      btnYesText={add}
      content={() => (
        <View style={styles.question}>
          <Image source={img_empty_other} style={styles.picture} />
          <Text style={[TextStyles.bold1, styles.text]}>{alertAddHighlight}</Text>
          <Text style={[TextStyles.regularGreyDark, styles.text]}>{record?.name}</Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  question: { alignItems: 'center', gap: SPACE.m },
  picture: { width: 100, height: 100, borderRadius: 50 },
  text: { textAlign: 'center' },
});
