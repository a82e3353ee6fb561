/*
 * Puts a back button and a one-line heading above any content in a tall sheet. The button and the
 * `Modal` share one `onClose`, and the caller holds the visibility. The children are placed right
 * below the heading without a scroll view, so a long list has to scroll by itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GRAY1, SPACE, TextStyles } from '@/theme';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';

type Props = { isVisible: boolean; onClose: () => void; title: string; children: ReactNode };

/** A full-height sheet with a title, for a list to pick from. */
export const ListSheet = ({ isVisible, onClose, title, children }: Props) => (
  <Modal place="tall" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    <View style={styles.head}>
      <Icon name="chevron-left" size={24} label="back" onPress={onClose} />
      <Text role="heading" numberOfLines={1} style={[TextStyles.semiBold2, styles.title]}>
        {title}
      </Text>
    </View>
    {children}
  </Modal>
);

/**
 * The title fills the rest of the row, so a long one is cut off there.
 */
const styles = StyleSheet.create({
  head: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.s,
    paddingBottom: SPACE.xs,
    borderBottomWidth: 1,
    borderColor: GRAY1,
  },
  title: { flex: 1 },
});
