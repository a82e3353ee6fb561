/*
 * Shows a terms document in a tall modal and keeps the agree button disabled until the reader has
 * reached the end. Layout and content size events fill room and length, which decide whether the
 * text needs scrolling at all, while scroll events set isRead. Sections, entries and nested points
 * are drawn from contentTNC in the current language. Cancelling or dismissing goes through leave;
 * agreeing calls onClose and then onConfirm.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Modal, Pair, SaveButton, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import type { TermsClause, TermsDocument, Words } from './terms';

type Props = {
  isVisible?: boolean;
  onClose: () => void;
  onConfirm: () => void;
  /**
   * Selects the heading alone: without it no heading is drawn, and the terms still come from
   * contentTNC.
   */
  type?: 'ewallet' | 'qris';
  contentTNC: TermsDocument;
};

/** Within this distance of the end, the text counts as read. */
const NEAR = 24;

/**
 * A current language other than 'id' falls back to English. Missing words give undefined, not an
 * error.
 */
const say = (words?: Partial<Words>) => words?.[language.currentLanguage === 'id' ? 'id' : 'en'];

/** Agree is enabled once the terms are scrolled to the end. */
export function ModalTermsConditionDigitalPayment(props: Props) {
  const { isVisible = false, onClose, onConfirm, type, contentTNC } = props;
  // Scrolling back up does not take this back; leave clears it, so a cancelled reading starts
  // over.
  const [isRead, setRead] = useState(false);
  // Room and length start at 0 until the first measurement. That is why fits also asks for length
  // > 0: 0 - 24 <= 0 would otherwise enable the button before anything is measured.
  const [room, setRoom] = useState(0);
  const [length, setLength] = useState(0);
  /** A text that fits fires no scroll event. */
  const fits = length > 0 && length - NEAR <= room;
  const { modDigitalPay, modGlobal } = language;

  function leave() {
    setRead(false);
    onClose();
  }

  return (
    <Modal isVisible={isVisible} onClose={leave} place="tall" backdropOpacity={0.4}>
      {type && (
        <Text role="heading" style={[TextStyles.bold2, styles.heading]}>
          {type === 'qris' ? modDigitalPay.tncQrisHeader : modDigitalPay.tncEwalletHeader}
        </Text>
      )}
      <ScrollView
        bounces={false}
        scrollEventThrottle={32}
        onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
        onContentSizeChange={(_width, height) => setLength(height)}
        onScroll={({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
          // With a view 500 high and a text 1200 high, this holds from an offset of 676, since 500
          // + 676 = 1200 - 24.
          if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR) setRead(true);
        }}
        style={styles.text}
        contentContainerStyle={styles.content}
      >
        {contentTNC.map((section, at) => (
          <View key={at} style={styles.section}>
            {section.title && <Text style={TextStyles.bold1}>{say(section.title)}</Text>}
            {section.content.map((entry, index) => (
              <View key={index} style={styles.section}>
                {entry.type && (
                  <Text style={TextStyles.semiBold}>{`${index + 1}. ${say(entry.title) ?? ''}`}</Text>
                )}
                {entry.id && <Text style={[TextStyles.regular, entry.type && styles.in]}>{say(entry)}</Text>}
                <Points points={entry.sub} />
              </View>
            ))}
          </View>
        ))}
      </ScrollView>
      <View style={styles.foot}>
        <Pair>
          <SideButton title={language.cancel} onPress={leave} />
          <SaveButton
            title={modGlobal.agree}
            disabled={!isRead && !fits}
            onPress={() => {
              onClose();
              onConfirm();
            }}
          />
        </Pair>
      </View>
    </Modal>
  );
}

/**
 * Calls itself for nested points and stops where sub is absent, because points then defaults to an
 * empty list. Numbers start again at 1 on each level; a type other than 'number' is itself printed
 * as the bullet.
 */
const Points = ({ points = [] }: { points?: TermsClause[] }) =>
  points.map((point, index) => (
    <View key={index} style={styles.point}>
      <Text style={TextStyles.regular}>{point.type === 'number' ? `${index + 1}.` : point.type}</Text>
      <View style={styles.words}>
        <Text style={TextStyles.regular}>{say(point)}</Text>
        <Points points={point.sub} />
      </View>
    </View>
  ));

const styles = StyleSheet.create({
  heading: { paddingHorizontal: SPACE.l, paddingVertical: SPACE.s },
  text: { flex: 1 },
  content: { gap: SPACE.l, padding: SPACE.l },
  section: { gap: SPACE.s },
  in: { paddingLeft: SPACE.l },
  point: { flexDirection: 'row', gap: SPACE.s, paddingLeft: SPACE.l },
  words: { flex: 1, gap: SPACE.xs },
  foot: { padding: SPACE.l },
});
