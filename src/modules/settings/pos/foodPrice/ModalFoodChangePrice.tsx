import { Text } from 'react-native';
import { Modal, Notice, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { TextStyles } from '@/theme';
import type { MarkingDraft } from './marking';
import { MarkingFields } from './MarkingFields';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  /** The delivery service's name. */
  service: string;
  value: MarkingDraft;
  onChange: (value: MarkingDraft) => void;
  onSave: () => Promise<{ status: boolean }>;
};

export function ModalFoodChangePrice({ isVisible, onClose, service, value, onChange, onSave }: Props) {
  const currency = useSelectedStore().currency_id;
  const { pricePreset, appliedAddingP, sellPriceLimitMinim } = language.modPOS;
  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <SheetForm title={`${pricePreset} (${service})`} onSave={onSave} onClose={onClose}>
        <Notice text={appliedAddingP} />
        <MarkingFields value={value} onChange={onChange} />
        {value.isLower && (
          <Text style={TextStyles.regularSmallGreyDark}>
            {sellPriceLimitMinim} {currency} 0
          </Text>
        )}
      </SheetForm>
    </Modal>
  );
}
