import { StyleSheet, Text, View } from 'react-native';
import { counted } from '@/languages';
import { TextStyles } from '@/theme';
import { EditIcon } from '../media/Icon';

type Props = { entry: { name?: string; total_product?: number }; onEdit?: () => void };

/** The content of a `TreeScreen` card: name, product count and edit button. */
export const TreeEntry = ({ entry, onEdit }: Props) => (
  <>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={TextStyles.semiBold}>
        {entry.name}
      </Text>
      <Text style={TextStyles.regularSmallGreyDark}>({counted(entry.total_product, 'product')})</Text>
    </View>
    {onEdit && <EditIcon onPress={onEdit} />}
  </>
);

const styles = StyleSheet.create({ texts: { flex: 1, gap: 2 } });
