import { ScrollView, StyleSheet, Text } from 'react-native';
import { Icon, Touch } from '@/components/SharedComponents';
import { BLUE_LIGHT, GRAY10, GREEN1, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import type { StepPage } from './ApplicationForm';

type TabProps = { pages: StepPage[]; current: number; onOpen: (page: number) => void };

export const OutletTabs = ({ pages, current, onOpen }: TabProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    style={styles.bar}
    contentContainerStyle={styles.tabs}
  >
    {pages.map(({ name, missing }, page) => (
      <Touch
        key={page}
        role="tab"
        aria-selected={page === current}
        onPress={() => onOpen(page)}
        style={[styles.tab, page === current && styles.open]}
      >
        {!missing && <Icon name="check" size={14} color={GREEN1} container={styles.tick} />}
        <Text
          numberOfLines={1}
          style={page === current ? TextStyles.smallSemiBoldBlue : TextStyles.smallSemiBold}
        >
          {name}
        </Text>
      </Touch>
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  tabs: { gap: SPACE.s },
  tab: {
    maxWidth: 200,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingHorizontal: SPACE.m,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: GRAY10,
  },
  open: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
  tick: { width: 16, height: 16 },
});
