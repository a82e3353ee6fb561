import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, Touch } from '@/components/SharedComponents';
import type { TextKey } from '@/languages';
import { GREEN1, SPACE, TextStyles, WHITE1 } from '@/theme';

type Props = {
  title: string;
  subtitle?: string;
  /** Rendered beside the texts, such as a badge. */
  mark?: ReactNode;
  /** Menu entries; like `onAdd`, undefined for read-only users. */
  actions?: { title: string; onPress: () => void }[];
  onAdd?: () => void;
  addLabel: TextKey;
};

/** A group header with an options menu and an add button. */
export function MenuHead({ title, subtitle, mark, actions, onAdd, addLabel }: Props) {
  const [isOpen, setOpen] = useState(false);
  const closeThen = (next: () => void) => () => {
    setOpen(false);
    next();
  };
  return (
    <View>
      <View style={styles.head}>
        {actions && (
          <Icon
            name="more-vertical"
            label="modGlobal.more"
            onPress={() => setOpen(!isOpen)}
            container={styles.more}
          />
        )}
        <View style={styles.texts}>
          <Text role="heading" numberOfLines={2} style={TextStyles.bold1}>
            {title}
          </Text>
          {subtitle && <Text style={TextStyles.regularSmallGreyDark}>{subtitle}</Text>}
        </View>
        {mark}
        {onAdd && <Icon name="plus" size={24} color={GREEN1} label={addLabel} onPress={closeThen(onAdd)} />}
      </View>
      {isOpen && (
        <View role="menu" style={styles.menu}>
          {actions?.map((action) => (
            <Touch
              key={action.title}
              role="menuitem"
              onPress={closeThen(action.onPress)}
              style={styles.action}
            >
              <Text style={TextStyles.semiBold}>{action.title}</Text>
            </Touch>
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  more: { width: 28, marginLeft: -SPACE.s },
  texts: { flex: 1, gap: 2 },
  menu: { marginBottom: SPACE.s, borderRadius: 8, backgroundColor: WHITE1 },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: SPACE.l },
});
