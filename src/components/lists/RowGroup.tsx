import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { TextKey } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, type Picture } from '@/theme';
import { Icon } from '../media/Icon';
import { EmptyOrError } from '../feedback/EmptyOrError';

type Props<Item> = {
  title: string;
  subtitle?: string;
  /** Shows an add button beside the title. */
  onAdd?: () => void;
  addLabel?: TextKey;
  /** The empty state's text. */
  empty?: string;
  emptyPicture?: Picture;
  items: readonly Item[];
  children: (item: Item) => ReactElement;
};

/** A short, titled list, for a screen that holds several. */
export const RowGroup = <Item,>({
  title,
  subtitle,
  onAdd,
  addLabel = 'add',
  items,
  children,
  ...none
}: Props<Item>) => (
  <View>
    <View style={styles.head}>
      <View style={styles.texts}>
        <Text role="heading" style={TextStyles.bold1}>
          {title}
        </Text>
        {subtitle ? <Text style={TextStyles.regularSmallGreyDark}>{subtitle}</Text> : null}
      </View>
      {onAdd && <Icon name="plus" size={24} color={PRIMARY_COLOR} label={addLabel} onPress={onAdd} />}
    </View>
    {items.length > 0
      ? items.map(children)
      : none.empty && <EmptyOrError text={none.empty} picture={none.emptyPicture} />}
  </View>
);

const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', marginBottom: SPACE.s },
  texts: { flex: 1, gap: 2 },
});
