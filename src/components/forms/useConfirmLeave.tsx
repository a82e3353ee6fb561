import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { language } from '@/languages';
import { onBackKey } from '@/platform/backKey';
import { ModalConfirmCancel } from '../dialogs/ConfirmDialog';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { useGoBack } from '../hooks/useRoute';

/** Confirms before discarding unsaved changes on Cancel, the header button or the back button. */
export function useConfirmLeave(isChanged: boolean) {
  const navigation = useNavigation();
  const close = useGoBack();
  const isFocused = useIsScreenFocused();
  const [isAsking, setAsking] = useState(false);
  const ask = useEffectEvent(() => {
    if (isChanged) setAsking(true);
    return isChanged;
  });
  useEffect(() => (isFocused ? onBackKey(() => ask()) : undefined), [isFocused]);
  useEffect(() => {
    const leaveByHeader = () => void (ask() || navigation.goBack());
    (navigation as { setParams(params: object): void }).setParams({
      onBack: leaveByHeader,
      onClose: leaveByHeader,
    });
  }, [navigation]);

  const { cancelPopupHead, cancelPopupBody, cancel, yesLeave } = language.modGlobal;
  return {
    leave: () => (isChanged ? setAsking(true) : close()),
    question: (
      <ModalConfirmCancel
        isVisible={isAsking}
        onClose={() => setAsking(false)}
        onConfirm={close}
        btnNoText={cancel}
        btnYesText={yesLeave}
        title={cancelPopupHead}
        text={cancelPopupBody}
      />
    ),
  };
}
