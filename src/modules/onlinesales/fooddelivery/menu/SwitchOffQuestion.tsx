import { StyleSheet, Text, View } from 'react-native';
import { ModalConfirmCancel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { AvailabilityTarget } from './useAvailability';

type Props = { target?: AvailabilityTarget; onClose: () => void; onConfirm: () => void };

/** Confirms making an item or a category unavailable. */
export function SwitchOffQuestion({ target, onClose, onConfirm }: Props) {
  const { hideCategory, hideItem, switchOff } = language.partnerMenu;
  return (
    <ModalConfirmCancel
      isVisible={target !== undefined}
      onClose={onClose}
      onConfirm={onConfirm}
      btnNoText={language.cancel}
      btnYesText={switchOff}
      content={() => (
        <View style={styles.question}>
          <Text style={TextStyles.regular}>{target?.item ? hideItem : hideCategory}</Text>
          <Text style={TextStyles.bold1}>
            {target?.item ? (target.item.detail?.name ?? target.item.alias_name) : target?.category.name}
          </Text>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({ question: { gap: SPACE.s } });
