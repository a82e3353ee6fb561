/*
 * Shows how long an unpaid order may wait before it is cancelled, and edits that time and its
 * on/off switch in a dialog. The row reads the saved settings, while the dialog works on a draft.
 * Saving shares a function with the colour field, so the draft is laid over the values that the
 * function supplies instead of being sent by itself.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Modal, SheetForm, SwitchLabel, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { LinkRow } from '../LinkRow';
import { cancelDelayText, colorAndCancelOf, saveColorAndCancel, type PartProps } from './parts';

/**
 * Minutes added or taken away by one press, and also the shortest wait that can be set.
 */
const STEP = 15;

export function UnpaidOrders({ settings, isLocked }: PartProps) {
  const { modGlobal, ordering } = language;
  const { isActive, minutes } = colorAndCancelOf(settings);
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <LinkRow
        isEdit
        title={ordering.cancels}
        subtitle={isActive ? cancelDelayText(minutes) : modGlobal.innactive}
        onPress={isLocked ? undefined : () => setOpen(true)}
      />
      <Modal isVisible={isOpen} onClose={close} backdropOpacity={0.4}>
        {isOpen && <WaitForm settings={settings} onClose={close} />}
      </Modal>
    </>
  );
}

/** No time at all would cancel each order at once. */
const withMinutes = (wait: ReturnType<typeof colorAndCancelOf>) => ({
  ...wait,
  minutes: wait.minutes || STEP,
});

/**
 * Mounted only while the dialog is open, so closing without saving drops the draft and the next
 * opening starts from the settings again.
 */
function WaitForm({ settings, onClose }: Pick<PartProps, 'settings'> & { onClose: () => void }) {
  const { ordering } = language;
  const draft = useDraft(colorAndCancelOf(settings));
  // The dialog shows the corrected minutes. With 0 in the draft it displays 15, the minus is
  // disabled and the plus leads to 30. From 20 the minus gives 15, because the result of 5 is
  // raised to the shortest wait.
  const { isActive, minutes } = withMinutes(draft.values);
  // The correction is needed a second time here. If the user only flips the switch, the draft can
  // still hold 0 although 15 is on display, and that 0 would be saved. It is applied after the
  // draft is laid over the latest values, so it covers a zero from either side.
  const save = () => saveColorAndCancel({ over: (...latest) => withMinutes(draft.over(...latest)) });

  return (
    <SheetForm title={ordering.cancels} onSave={save} onClose={onClose}>
      <SwitchLabel
        label={language.modGlobal.active}
        value={isActive}
        onSwitch={(on) => draft.set({ isActive: on })}
      />
      <View style={styles.wait}>
        <Text style={[TextStyles.semiBold, styles.label]}>{ordering.cancelAfter}</Text>
        <Icon
          name="minus-circle"
          size={24}
          color={PRIMARY_COLOR}
          label="ordering.sooner"
          disabled={minutes <= STEP}
          onPress={() => draft.set({ minutes: Math.max(STEP, minutes - STEP) })}
        />
        <Text style={[TextStyles.bold1, styles.minutes]}>{cancelDelayText(minutes)}</Text>
        <Icon
          name="plus-circle"
          size={24}
          color={PRIMARY_COLOR}
          label="ordering.later"
          onPress={() => draft.set({ minutes: minutes + STEP })}
        />
      </View>
    </SheetForm>
  );
}

const styles = StyleSheet.create({
  wait: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.xs },
  label: { flexGrow: 1 },
  minutes: { minWidth: 96, textAlign: 'center' },
});
