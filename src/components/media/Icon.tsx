import Feather from '@expo/vector-icons/Feather';
import { use, type ComponentType, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { textOf, type TextKey } from '@/languages';
import { BLACK, GRAY10, GRAY5, PRIMARY_COLOR, RED, SHADOW, TextStyles, WHITE } from '@/theme';
import { ButtonsWait } from '../buttons/ButtonsWait';
import { Touch } from '../buttons/Touch';
import { lazyComponent } from '../layout/lazyComponent';

type Glyph = ComponentType<{ name: string; size: number; color: string }>;

const glyphs = (load: () => Promise<{ default: unknown }>) =>
  lazyComponent(
    async () => (await load()).default as Glyph,
    ({ size }) => <View style={{ width: size, height: size }} />,
  );
const awesome5 = glyphs(() => import('@expo/vector-icons/FontAwesome5'));

/** The icon sets other than Feather, by `source`. Each loads on first use. */
const sets: Record<string, Glyph> = {
  mi: glyphs(() => import('@expo/vector-icons/MaterialIcons')),
  mci: glyphs(() => import('@expo/vector-icons/MaterialCommunityIcons')),
  ii: glyphs(() => import('@expo/vector-icons/Ionicons')),
  fa: glyphs(() => import('@expo/vector-icons/FontAwesome')),
  fa5: awesome5,
  fa5p: awesome5,
  fo: glyphs(() => import('@expo/vector-icons/Fontisto')),
  oo: glyphs(() => import('@expo/vector-icons/Octicons')),
  ad: glyphs(() => import('@expo/vector-icons/AntDesign')),
};

export type IconProps = {
  name?: string;
  source?: string;
  size?: number;
  color?: string;
  onPress?: () => void;
  disabled?: boolean;
  /** Marks the current item. */
  active?: boolean;
  /** A badge: true shows a dot, a number or text is displayed. */
  countNotif?: boolean | number | string;
  customIcon?: () => ReactNode;
  container?: StyleProp<ViewStyle>;
  isShadow?: boolean;
  wrapperShadow?: StyleProp<ViewStyle>;
  /** The accessibility label. */
  label?: TextKey;
  /** What the icon acts on, which a screen reader says after the label. */
  subject?: string;
};

/** An icon (Feather unless `source` names another set); with `onPress`, an icon button. */
export function Icon(props: IconProps) {
  const {
    name = '',
    source = '',
    color = BLACK,
    disabled,
    active,
    countNotif,
    container,
    label,
    subject,
    onPress,
  } = props;
  const Set = sets[source] ?? (Feather as unknown as Glyph);
  const size = props.size || 18;
  const isGrey = disabled || (onPress && use(ButtonsWait));
  const box = (
    <Touch
      label={label}
      {...(label && subject && { 'aria-label': `${textOf(label)} ${subject}` })}
      onPress={onPress}
      disabled={disabled}
      style={[styles.box, active && styles.active, container]}
    >
      {props.customIcon?.() ?? <Set name={name} size={size} color={isGrey ? GRAY5 : color} />}
      {countNotif === true && <View style={styles.dot} />}
      {countNotif && countNotif !== true ? (
        <View style={styles.count}>
          <Text style={TextStyles.smallSemiBoldWhite}>{countNotif}</Text>
        </View>
      ) : null}
    </Touch>
  );
  if (!props.isShadow) return box;
  const borderRadius = StyleSheet.flatten(container)?.borderRadius ?? 5;
  return <View style={[styles.card, { borderRadius }, props.wrapperShadow]}>{box}</View>;
}

/** The pencil that opens a form. */
export const EditIcon = (
  props: Pick<IconProps, 'label' | 'subject' | 'disabled' | 'onPress' | 'container'>,
) => <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" {...props} />;

const styles = StyleSheet.create({
  box: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 5 },
  active: { backgroundColor: '#0000001F' },
  card: {
    margin: 2,
    borderWidth: 0.5,
    borderColor: GRAY10,
    backgroundColor: WHITE,
    ...SHADOW.soft,
  },
  dot: {
    position: 'absolute',
    top: 6,
    right: 6,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: WHITE,
    backgroundColor: RED,
  },
  count: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 22,
    minHeight: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    borderWidth: 1,
    borderColor: WHITE,
    backgroundColor: RED,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
