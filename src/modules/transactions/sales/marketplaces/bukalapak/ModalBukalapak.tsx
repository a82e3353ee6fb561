import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ic_box } from '@/assets/marketplaces';
import {
  FootButton,
  FootSideButton,
  Icon,
  ImageScale,
  Modal,
  Notice,
  Touch,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, GRAY3, PINK_BL, SPACE, TextStyles } from '@/theme';

export type BukalapakPage = 'delivery_instructions' | 'modalAcceptOrder' | 'modalDeliveryConfirmation';

type Props = {
  isVisible?: boolean;
  source?: BukalapakPage;
  /** Called with false when the sheet is dismissed. */
  onClose: (isOpen: false) => void;
  onAccept?: (withBookingCode: boolean) => void;
  onReject?: () => void;
  onProcessOrder?: (isNow: boolean) => void;
};

/** The instruction and confirmation sheets for accepting and sending an order. */
export function ModalBukalapak({ isVisible = false, source, ...props }: Props) {
  const [withBookingCode, setBookingCode] = useState(false);
  const [isNow, setNow] = useState(false);
  const texts = language.modMarketplace;
  const close = () => props.onClose(false);

  const pages: Record<BukalapakPage, () => ReactNode> = {
    delivery_instructions: () => (
      <Page
        title={texts.delivDescBl1}
        paragraphs={[texts.delivDescBl2, texts.delivDescBl3, texts.delivDescBl4, texts.delivDescBl5]}
        buttons={<FootSideButton title={language.done} onPress={close} />}
      />
    ),
    modalAcceptOrder: () => (
      <Page
        title={texts.confirmOrderReceived}
        picture
        intro={texts.payAttention}
        paragraphs={[texts.receiveDescBl1, texts.receiveDescBl2]}
        buttons={
          <>
            <FootSideButton title={texts.rejectOrder} onPress={() => props.onReject?.()} />
            <PinkButton title={texts.acceptOrder} onPress={() => props.onAccept?.(withBookingCode)} />
          </>
        }
      >
        <Tick text={texts.inclBookCode} value={withBookingCode} onChange={setBookingCode} />
        <Notice text={texts.receiveDescBl3} />
      </Page>
    ),
    modalDeliveryConfirmation: () => (
      <Page
        title={texts.recSendDirect}
        onClose={close}
        intro={texts.directDescBl1}
        paragraphs={[texts.directDescBl2, texts.directDescBl3]}
        buttons={
          <>
            <FootSideButton title={language.back} onPress={close} />
            <PinkButton title={language.yesNext} onPress={() => props.onProcessOrder?.(isNow)} />
          </>
        }
      >
        <Tick text={texts.directDescBl4} value={isNow} onChange={setNow} />
      </Page>
    ),
  };

  return (
    <Modal place="bottom" isVisible={isVisible} onClose={close} backdropOpacity={0.4}>
      {source && pages[source]()}
    </Modal>
  );
}

type PageProps = {
  title: string;
  onClose?: () => void;
  picture?: boolean;
  intro?: string;
  paragraphs: string[];
  /** Checkboxes, below a divider. */
  children?: ReactNode;
  buttons: ReactNode;
};

const Page = ({ title, onClose, picture, intro, paragraphs, children, buttons }: PageProps) => (
  <>
    <ScrollView style={styles.body} contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          {title}
        </Text>
        {onClose && <Icon name="x" label="cancel" onPress={onClose} />}
      </View>
      {picture && <ImageScale source={ic_box} resizeMode="contain" style={styles.picture} />}
      {intro ? <Text style={TextStyles.regular}>{intro}</Text> : null}
      {paragraphs.map((text) => (
        <Text key={text} style={[TextStyles.regular, Boolean(intro) && styles.indented]}>
          {text}
        </Text>
      ))}
      {children && <View style={styles.choices}>{children}</View>}
    </ScrollView>
    <View style={styles.buttons}>{buttons}</View>
  </>
);

type TickProps = { text: string; value: boolean; onChange: (value: boolean) => void };

const Tick = ({ text, value, onChange }: TickProps) => (
  <Touch role="checkbox" aria-checked={value} onPress={() => onChange(!value)} style={styles.tick}>
    <Text style={[TextStyles.semiBold, styles.title]}>{text}</Text>
    <Icon name={value ? 'check-square' : 'square'} size={24} color={value ? PINK_BL : BLACK} />
  </Touch>
);

const PinkButton = (props: { title: string; onPress: () => void }) => (
  <FootButton {...props} color={PINK_BL} />
);

const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: SPACE.l, gap: SPACE.m },
  head: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  picture: { height: 150 },
  indented: { paddingLeft: SPACE.m },
  choices: { gap: SPACE.m, paddingTop: SPACE.s, borderTopWidth: 1, borderTopColor: GRAY3 },
  tick: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  buttons: { flexDirection: 'row', gap: SPACE.m, padding: SPACE.l, paddingBottom: SPACE.m },
});
