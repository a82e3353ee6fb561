/*
 * Shows HTML terms in a tall dialog whose accept button stays disabled until the HTML view reports
 * its end. The outer component holds the dialog frame, the inner one the content and the note that
 * it was read. The content is mounted only while the dialog is visible, so each opening starts
 * unread.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IcDelivery, IcDinein, IcReservation, IcTakeaway } from '@/assets/icons';
import { HtmlText, MainButton, Modal, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  isVisible?: boolean;
  onClose?: () => void;
  /** Runs after `onClose`, in the same press. */
  onConfirm?: () => void;
  headerText?: string;
  headerTextAdditional?: string;
  /**
   * Left out, no HTML view is rendered, so nothing reports the end and the accept button stays
   * disabled.
   */
  contentHTML?: { html: string };
  textButtonYes?: string;
  /** 0 for none, 1 for delivery, 2 for takeaway, 3 for dine-in, more for reservations. */
  withIDImage?: number;
};

/** Terms that can be accepted only after scrolling to the end. */
export const ModalScrollOnlineOrder = ({ isVisible = false, ...props }: Props) => (
  <Modal
    place="tall"
    isVisible={isVisible}
    onClose={props.onClose}
    onBackdropPress={() => undefined}
    backdropOpacity={0.35}
  >
    {isVisible && <Terms {...props} />}
  </Modal>
);

function Terms({ onClose, onConfirm, contentHTML, withIDImage = 0, ...texts }: Omit<Props, 'isVisible'>) {
  const [isRead, setRead] = useState(false);
  // Index 2 gives the takeaway icon, while 4 and above fall outside the list and end at the
  // reservation icon. Index 0 ends there too, but its badge is not rendered.
  const badge = [undefined, IcDelivery, IcTakeaway, IcDinein][withIDImage] ?? IcReservation;
  return (
    <>
      <View style={styles.head}>
        {withIDImage > 0 && <Image source={badge} contentFit="contain" style={styles.badge} />}
        <View style={styles.texts}>
          <Text role="heading" style={TextStyles.bold2}>
            {texts.headerText}
          </Text>
          {texts.headerTextAdditional ? (
            <Text style={TextStyles.regularSmallGreyDark}>{texts.headerTextAdditional}</Text>
          ) : null}
        </View>
      </View>
      {contentHTML && <HtmlText html={contentHTML.html} onEnd={() => setRead(true)} />}
      <View style={styles.buttons}>
        <SideButton title={language.cancel} onPress={onClose} containerStyle={styles.button} />
        <MainButton
          title={texts.textButtonYes ?? language.yes}
          disabled={!isRead}
          onPress={() => {
            // Closing comes first. A caller may clear its state in onClose and still use the old
            // value in onConfirm, because both callbacks were created in the same render and keep
            // that render's values.
            onClose?.();
            onConfirm?.();
          }}
          containerStyle={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.l },
  badge: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 },
  buttons: { flexDirection: 'row', gap: SPACE.m, padding: SPACE.l },
  button: { flex: 1, height: 44 },
});
