import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_ONLINE_STORE_SETTING_ACTION, type OnlineOrderSettingRecord } from '@/actions/ServiceFacade';
import { Icon, Modal, saveLatest, SheetForm, SwitchLabel, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { LinkRow } from '../LinkRow';
import { cancelMinutesOf, durationOf, cancelDelayText, colorAndCancelBody, type PartProps } from './parts';

const STEP = 15;

export function UnpaidOrders({ settings, isLocked, onSave }: PartProps) {
  const { modGlobal, ordering } = language;
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  return (
    <>
      <LinkRow
        isEdit
        title={ordering.cancels}
        subtitle={
          isOn(settings.use_cancel_automatically)
            ? cancelDelayText(cancelMinutesOf(settings))
            : modGlobal.innactive
        }
        onPress={isLocked ? undefined : () => setOpen(true)}
      />
      <Modal isVisible={isOpen} onClose={close} backdropOpacity={0.4}>
        {isOpen && <WaitForm settings={settings} onSave={onSave} onClose={close} />}
      </Modal>
    </>
  );
}

const valuesOf = (settings: OnlineOrderSettingRecord) => ({
  isActive: isOn(settings.use_cancel_automatically),
  minutes: cancelMinutesOf(settings) || STEP,
});

function WaitForm({ settings, onSave, onClose }: Omit<PartProps, 'isLocked'> & { onClose: () => void }) {
  const { ordering } = language;
  const draft = useDraft(valuesOf(settings));
  const { isActive, minutes } = draft.values;

  const save = () =>
    saveLatest(
      () => GET_ONLINE_STORE_SETTING_ACTION(),
      (latest) => {
        const wait = draft.over(valuesOf(latest));
        return onSave({
          ...colorAndCancelBody(latest),
          cancel_automatically: durationOf(wait.minutes),
          use_cancel_automatically: wait.isActive ? 1 : 0,
        });
      },
    );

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
