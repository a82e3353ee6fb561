/*
 * Guards a form against losing its changes. The caller gets leave for its button and question, a
 * dialog that it has to render itself; the button and the back key open it through the same state,
 * and confirming goes back.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ConfirmDialog, useFront, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { onBackKey } from '@/platform/backKey';
import { SPACE, TextStyles } from '@/theme';

/** Leaves a form by its cancel button or the back key; what would be lost is asked about first. */
export function useLeave(isChanged: boolean) {
  const { goBack } = useStack('DEPOSIT_NAVIGATOR');
  const isFront = useFront();
  const [isAsking, setAsking] = useState(false);
  // Reads the latest isChanged without the listener being registered again, and tells the back key
  // handler whether the question was raised.
  const ask = useEffectEvent(() => {
    if (isChanged) setAsking(true);
    return isChanged;
  });
  // Listens only while the screen is in front, so a form further down the stack does not react.
  useEffect(() => (isFront ? onBackKey(() => ask()) : undefined), [isFront]);

  const { cancelPopupHead, cancelPopupBody, cancel, yesLeave } = language.modGlobal;
  return {
    leave: () => (isChanged ? setAsking(true) : goBack()),
    question: (
      <ConfirmDialog
        kind="cancel"
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={goBack}
        btnNoText={cancel}
        btnYesText={yesLeave}
        content={() => (
          <View style={styles.question}>
            <Text role="heading" style={TextStyles.bold2}>
              {cancelPopupHead}
            </Text>
            <Text style={TextStyles.regular}>{cancelPopupBody}</Text>
          </View>
        )}
      />
    ),
  };
}

const styles = StyleSheet.create({ question: { gap: SPACE.s } });
