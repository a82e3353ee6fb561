import { StyleSheet, View } from 'react-native';
import { DELETE_ADDON_PRODUCT_ACTION, type AddonProductRecord } from '@/actions/ServiceFacade';
import { DocumentRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { CardOptions } from '../CardOptions';

export function CardAddonsProduct({ item }: { item: AddonProductRecord }) {
  const { modGlobal } = language;
  const edit = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_ADDONS_PRODUCT_SCREEN',
      params: { ...item, title: item.name },
    });

  return (
    <View>
      <DocumentRow
        number={item.name}
        facts={[
          { label: modGlobal.qtyFW, value: String(item.product_qty ?? '') },
          { label: modGlobal.price, value: item.fprice },
        ]}
        status={<View style={styles.room} />}
        onPress={edit}
      />
      <CardOptions
        item={item}
        options={[{ option: modGlobal.edit, icon: { name: 'edit-2' }, handler: edit }]}
        deletion={{ title: modGlobal.delete, onDelete: () => DELETE_ADDON_PRODUCT_ACTION(item.id) }}
        style={styles.menu}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: 28 },
  menu: { position: 'absolute', top: 2, right: 2 },
});
