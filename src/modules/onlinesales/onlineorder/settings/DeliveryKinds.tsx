/*
 * Fills a dialog with fixed explanations of the delivery kinds, each with a title, a description
 * and the logos of its partners. All of it comes from one constant table and the language texts,
 * so nothing is loaded and there is no state to keep.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { IcGosend, IcGrabsquare, IcJne, IcSicepat } from '@/assets/partners';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { DialogHead } from '@/components/SharedComponents';

/**
 * Titles and texts are keys of the language section, not words to display. The const assertion
 * keeps them as literal types, so the lookups by key below can be type-checked. The title is also
 * the React key and must stay unique. An empty partner list, as for the last kind, hides both the
 * caption and the logo row.
 */
const KINDS = [
  { title: 'instant', text: 'instantDesc', partners: [IcGosend, IcGrabsquare, IcJne, IcSicepat] },
  { title: 'sameDay', text: 'sameDayDesc', partners: [IcGosend, IcGrabsquare, IcJne] },
  { title: 'nextDay', text: 'nextDayDesc', partners: [IcJne, IcSicepat] },
  { title: 'regular', text: 'regularDesc', partners: [] },
] as const;

export function DeliveryKinds({ onClose }: { onClose: () => void }) {
  const { modOnlineOrder } = language;
  return (
    <>
      <DialogHead title={modOnlineOrder.deliverZmt} onClose={onClose} />
      <ScrollView contentContainerStyle={styles.kinds}>
        {KINDS.map(({ title, text, partners }) => (
          <View key={title} style={styles.kind}>
            <Text style={TextStyles.bold1}>{modOnlineOrder[title]}</Text>
            <Text style={TextStyles.regular}>{modOnlineOrder[text]}</Text>
            {partners.length > 0 && (
              <>
                <Text style={TextStyles.regularSmallGreyDark}>{modOnlineOrder.partnerAvailable}</Text>
                <View style={styles.partners}>
                  {partners.map((partner, index) => (
                    <Image key={index} source={partner} contentFit="contain" style={styles.partner} />
                  ))}
                </View>
              </>
            )}
          </View>
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  kinds: { padding: SPACE.l, paddingTop: 0, gap: SPACE.l },
  kind: { gap: SPACE.xs },
  partners: { flexDirection: 'row', gap: SPACE.s },
  partner: { width: 40, height: 40 },
});
