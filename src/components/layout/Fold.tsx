import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnimateIn } from './AnimateIn';
import { GRAY1, GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { Icon } from '../media/Icon';

type Props = {
  title: string;
  /** A summary shown while collapsed. */
  hint?: string;
  startsOpen?: boolean;
  children: ReactNode;
};

/** A collapsible section. */
export function Fold({ title, hint, startsOpen = false, children }: Props) {
  const [isOpen, setOpen] = useState(startsOpen);
  const [wasPressed, setPressed] = useState(false);

  function press() {
    setPressed(true);
    setOpen(!isOpen);
  }
  return (
    <View style={styles.part}>
      <Touch
        aria-expanded={isOpen}
        aria-label={title}
        pressedOpacity={0.7}
        onPress={press}
        style={styles.head}
      >
        <View style={styles.texts}>
          <Text role="heading" style={TextStyles.bold1}>
            {title}
          </Text>
          {hint && !isOpen ? <Text style={TextStyles.regularSmallGreyDark}>{hint}</Text> : null}
        </View>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={20}
          color={GRAY_DARK}
          container={styles.caret}
        />
      </Touch>
      {isOpen && (
        <AnimateIn duration={wasPressed ? 450 : 0} style={styles.content}>
          {children}
        </AnimateIn>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  part: { borderBottomWidth: 1, borderBottomColor: GRAY1 },
  head: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.s },
  caret: { width: 24 },
  texts: { flex: 1, gap: 2 },
  content: { gap: 14, paddingBottom: SPACE.l },
});
