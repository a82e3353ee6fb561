/*
 * Shows a button that opens a card with two file formats and reports the chosen one. Making the
 * file is left to `onSelect`; dismissing the card reports nothing.
 */
import { useState } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { SideButton } from '../buttons/Button';
import { ChoiceCard } from './ChoiceCard';

type Format = 'xlsx' | 'pdf';
type Props = { title?: string; container?: StyleProp<ViewStyle>; onSelect?: (format: Format) => void };

/** An export button that asks for Excel or PDF. */
export function ModalExportOptions({ title = language.export, container, onSelect }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Returns the press handler for one format. It has to hide the card itself, because `ChoiceCard`
  // only runs the choice's `onPress`, and it does so before `onSelect` so that the card is already
  // set to close when the caller's work starts.
  const choose = (format: Format) => () => {
    setOpen(false);
    onSelect?.(format);
  };
  return (
    <>
      <SideButton
        title={title}
        textStyle={TextStyles.semiBold}
        containerStyle={container}
        onPress={() => setOpen(true)}
      />
      <ChoiceCard
        isVisible={isOpen}
        onClose={() => setOpen(false)}
        choices={[
          {
            title: language.exportExcel,
            icon: { name: 'file-excel', source: 'mci' },
            onPress: choose('xlsx'),
          },
          {
            title: language.exportPdf,
            icon: { name: 'file-pdf-box', source: 'mci' },
            onPress: choose('pdf'),
          },
        ]}
      />
    </>
  );
}
