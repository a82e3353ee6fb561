import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  closeThen,
  FocusedStatusBar,
  Modal,
  pause,
  SurveyThanks,
  useGoBack,
  useScreen,
} from '@/components/SharedComponents';
import { SPACE, TextStyles, WHITE } from '@/theme';

const AFTER_LATER = 600;

type Props = {
  headline?: string;
  /** Called when the user leaves with a survey button, but not with the back key. */
  onEnd?: () => void;
  children: (steps: { onLater: () => void; onSent: () => void }) => ReactNode;
};

/** Full-screen survey that shows a thank-you and then closes. */
export function SurveyScreen({ headline, onEnd, children }: Props) {
  const [isSent, setSent] = useState(false);
  const { top, bottom } = useSafeAreaInsets();
  const { isTablet, sideMargin } = useScreen();
  const goBack = useGoBack();

  function leave() {
    onEnd?.();
    goBack();
    // "Later" can lie just over the "Cancel" of a form.
    void pause(AFTER_LATER);
  }

  return (
    <View
      style={[
        styles.page,
        {
          paddingTop: top + SPACE.l,
          paddingBottom: bottom,
          paddingHorizontal: isTablet ? sideMargin / 2 : 0,
        },
      ]}
    >
      <FocusedStatusBar style="dark" />
      {headline && (
        <Text role="heading" style={[TextStyles.bold5, styles.headline]}>
          {headline}
        </Text>
      )}
      {children({ onLater: leave, onSent: () => setSent(true) })}
      <Modal isVisible={isSent}>
        <SurveyThanks onClose={() => closeThen(() => setSent(false), leave, 300)} />
      </Modal>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  headline: { textAlign: 'center', paddingHorizontal: SPACE.l },
});
