import { Fragment, useEffectEvent, useLayoutEffect, useRef, type ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewInstance } from 'react-native';
import { language, textOf } from '@/languages';
import { appVersion } from '@/platform/device';
import type { SidebarMenuItem } from '@/services/menu';
import { BLACK, BLUE_LIGHT2, GRAY1, GRAY2, PRIMARY_COLOR, RED, TextStyles, WHITE, WHITE2 } from '@/theme';
import { Touch } from '../buttons/Touch';
import { AnimateIn } from '../layout/AnimateIn';
import { Icon } from '../media/Icon';

type Shared = {
  /** The focused route's name. */
  current: string;
  /** The names of the expanded entries. */
  unfolded: string[];
  onPress: (item: SidebarMenuItem) => void;
  /** Called with an expanded entry's name and what has come up below it. */
  onUnfolded: (name: string, entries: ViewInstance) => void;
};

/** The drawer's collapsible menu entries. */
export function MenuTree({ groups, ...shared }: Shared & { groups: SidebarMenuItem[][] }) {
  return groups.map((items, index) => (
    <View key={index} style={index > 0 && styles.group}>
      <Entries items={items} level={0} {...shared} />
    </View>
  ));
}

function Entries({ items, level, ...shared }: Shared & { items: SidebarMenuItem[]; level: number }) {
  return items.map((item) => {
    const isUnfolded = Boolean(item.menus) && shared.unfolded.includes(item.name);
    return (
      <Fragment key={`${item.name} ${item.route}`}>
        <Entry
          item={item}
          level={level}
          isCurrent={item.route === shared.current}
          isUnfolded={isUnfolded}
          onPress={shared.onPress}
        />
        {isUnfolded && item.menus && (
          <AnimateIn style={level ? styles.innerBox : styles.box}>
            <Unfolded onShow={(box) => shared.onUnfolded(item.name, box)}>
              <Entries items={item.menus} level={level + 1} {...shared} />
            </Unfolded>
          </AnimateIn>
        )}
      </Fragment>
    );
  });
}

/** Reports its place when it comes up. */
function Unfolded({ onShow, children }: { onShow: (box: ViewInstance) => void; children: ReactNode }) {
  const box = useRef<ViewInstance>(null);
  const report = useEffectEvent(() => box.current && onShow(box.current));
  useLayoutEffect(() => void report(), []);
  return <View ref={box}>{children}</View>;
}

type EntryProps = Pick<Shared, 'onPress'> & {
  item: SidebarMenuItem;
  level: number;
  isCurrent: boolean;
  isUnfolded: boolean;
};

function Entry({ item, level, isCurrent, isUnfolded, onPress }: EntryProps) {
  const color = isCurrent ? PRIMARY_COLOR : BLACK;
  return (
    <Touch
      testID={item.route ?? item.name}
      aria-current={isCurrent ? 'page' : undefined}
      aria-expanded={item.menus && isUnfolded}
      onPress={item.version ? undefined : () => onPress(item)}
      style={[styles.row, level > 0 && styles.inner, isCurrent && styles.current]}
    >
      {level === 0 &&
        (item.customIcon?.(isCurrent) ?? (
          <Icon name={item.icon ?? 'x'} source={item.source} color={color} container={styles.icon} />
        ))}
      <Text
        numberOfLines={1}
        style={[level ? TextStyles.regular : TextStyles.semiBold, styles.label, { color }]}
      >
        {item.version ? `${language.version} ${appVersion}` : textOf(item.name)}
      </Text>
      {item.new && (
        <View style={styles.new}>
          <Text style={TextStyles.regularTinyWhite}>{language.new}</Text>
        </View>
      )}
      {item.badge_notif && (
        <View style={[styles.new, styles.count]}>
          <Text style={TextStyles.regularTinyWhite}>1</Text>
        </View>
      )}
      {item.menus && (
        <Icon name={isUnfolded ? 'chevron-up' : 'chevron-down'} color={GRAY2} container={styles.icon} />
      )}
    </Touch>
  );
}

const styles = StyleSheet.create({
  group: { borderTopWidth: 1, borderTopColor: GRAY1, marginTop: 8, paddingTop: 8 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 10,
    borderRadius: 8,
  },
  inner: { minHeight: 42, paddingLeft: 14 },
  current: { backgroundColor: BLUE_LIGHT2 },
  icon: { width: 24, height: 24 },
  label: { flex: 1 },
  new: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 10, backgroundColor: RED },
  count: { minWidth: 18, paddingHorizontal: 4, alignItems: 'center' },
  box: { marginLeft: 34, marginVertical: 4, padding: 4, borderRadius: 10, backgroundColor: WHITE2 },
  innerBox: {
    marginLeft: 12,
    marginBottom: 6,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: GRAY1,
    backgroundColor: WHITE,
  },
});
