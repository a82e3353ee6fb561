import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import {
  closeThen,
  InputDate,
  MainButton,
  Modal,
  Pair,
  SideButton,
  type DateRangeValue,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  isVisible: boolean;
  /** Called without a range on cancel. */
  onClose: (range?: DateRangeValue) => void;
};

export function ModalInputRangeExport({ isVisible, onClose }: Props) {
  const [range, setRange] = useState<DateRangeValue>();
  const { modGlobal, modSettlement } = language;
  const cancel = () => onClose();
  return (
    <Modal isVisible={isVisible} onClose={cancel} backdropOpacity={0.4} style={styles.card}>
      <Text role="heading" style={TextStyles.bold1}>
        {modSettlement.selectDateRange}
      </Text>
      <Pair>
        <InputDate
          title={modGlobal.from}
          formatText="dd/MM/yyyy"
          placeholder={language.choose_date}
          value={range?.startDate}
          onChange={(startDate) =>
            setRange({ startDate, endDate: range && range.endDate > startDate ? range.endDate : startDate })
          }
        />
        <InputDate
          title={modGlobal.to}
          formatText="dd/MM/yyyy"
          placeholder={language.choose_date}
          minimumDate={range?.startDate}
          value={range?.endDate}
          onChange={(endDate) => setRange({ startDate: range?.startDate ?? endDate, endDate })}
        />
      </Pair>
      <Pair>
        <SideButton title={language.cancel} onPress={cancel} />
        <MainButton title={modGlobal.export} onPress={() => onClose(range)} />
      </Pair>
    </Modal>
  );
}

/** Owns the dialog's state; the export starts after it has closed. */
export function useRangeExport(run: (range: DateRangeValue) => unknown) {
  const [isVisible, setVisible] = useState(false);
  return {
    open: () => setVisible(true),
    dialog: {
      isVisible,
      onClose: (range?: DateRangeValue) =>
        closeThen(
          () => setVisible(false),
          () => range && void run(range),
          500,
        ),
    },
  };
}

const styles = StyleSheet.create({ card: { padding: SPACE.l, gap: SPACE.l } });
