import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { SyncDays } from '@/actions/ServiceFacade';
import { Button, Icon, InputDate, Modal, SideButton, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { formatWithLocale } from '@/utils';

type Props = { days: SyncDays; onChange: (days: SyncDays) => void; color: string };

/** The date range to sync, with the dialog that changes it. */
export function SyncPeriod({ days, onChange, color }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [draft, setDraft] = useState(days);
  const text = [days.start, days.end].map((day) => formatWithLocale(day, 'dd MMM yyyy')).join(' - ');

  function open() {
    setDraft(days);
    setOpen(true);
  }

  function save() {
    setOpen(false);
    onChange(draft);
  }

  const look = { formatText: 'd MMM yyyy', container: styles.half };

  return (
    <>
      <Touch aria-label={`${language.modGlobal.pickDate} ${text}`} onPress={open} style={styles.strip}>
        <Icon name="calendar" color={color} container={styles.icon} />
        <Text style={[TextStyles.semiBold, styles.text]}>{text}</Text>
        <Icon name="chevron-down" container={styles.icon} />
      </Touch>
      <Modal isVisible={isOpen} onClose={() => setOpen(false)} backdropOpacity={0.4} style={styles.dialog}>
        <Text role="heading" style={TextStyles.bold1}>
          {language.modGlobal.pickDate}
        </Text>
        <View style={styles.pair}>
          <InputDate
            {...look}
            title={language.from_date}
            value={draft.start}
            onChange={(start) => setDraft({ start, end: draft.end > start ? draft.end : start })}
          />
          <InputDate
            {...look}
            title={language.to_date}
            value={draft.end}
            minimumDate={draft.start}
            onChange={(end) => setDraft({ ...draft, end })}
          />
        </View>
        <View style={styles.pair}>
          <SideButton
            title={language.modGlobal.cancel}
            onPress={() => setOpen(false)}
            containerStyle={styles.half}
          />
          <Button
            title={language.modGlobal.save}
            onPress={save}
            containerStyle={styles.half}
            style={{ backgroundColor: color }}
            textStyle={TextStyles.bold1White}
          />
        </View>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.s,
    borderRadius: 10,
    backgroundColor: WHITE,
    ...SHADOW.card,
  },
  icon: { width: 36, height: 36 },
  text: { flex: 1 },
  dialog: { padding: SPACE.l, gap: SPACE.l },
  pair: { flexDirection: 'row', gap: SPACE.m },
  half: { flex: 1 },
});
