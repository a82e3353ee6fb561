import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DELETE_ADDON_PRODUCT_ACTION, type AddonProductRecord } from '@/actions/ServiceFacade';
import { closeThen, DocumentRow, Icon, ModalOptions } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';
import { GRAY_DARK, RED, RED_LIGHT, SPACE } from '@/theme';
import { sameId } from '@/utils/values';

const AFTER_SHEET = 500;

type Props = { item: AddonProductRecord; /** Brings the list up to date. */ onChange: () => void };

export function CardAddonsProduct({ item, onChange }: Props) {
  // The list gives this card to other add-ons while it scrolls.
  const [menu, setMenu] = useState<{ of?: Id; isOpen: boolean }>({ isOpen: false });
  const { modGlobal } = language;
  const close = () => setMenu({ of: item.id, isOpen: false });

  const edit = () =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'EDIT_ADDONS_PRODUCT_SCREEN',
      params: { ...item, title: item.name },
    });
  async function remove() {
    const { status } = await DELETE_ADDON_PRODUCT_ACTION(item.id);
    if (status) onChange();
  }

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
      <Icon
        name="more-vertical"
        size={20}
        color={GRAY_DARK}
        label="modGlobal.more"
        onPress={() => setMenu({ of: item.id, isOpen: true })}
        container={styles.menu}
      />
      {sameId(menu.of, item.id) && (
        <ModalOptions
          isShort
          isVisible={menu.isOpen}
          onClose={close}
          title={item.name}
          options={[
            {
              option: modGlobal.edit,
              icon: { name: 'edit-2' },
              handler: () => {
                close();
                edit();
              },
            },
            {
              option: modGlobal.delete,
              icon: { name: 'trash-2', color: RED },
              textStyle: { color: RED },
              style: styles.delete,
              handler: () => closeThen(close, () => void remove(), AFTER_SHEET),
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { width: 28 },
  menu: { position: 'absolute', top: 2, right: 2 },
  delete: { marginTop: SPACE.m, borderRadius: 5, backgroundColor: RED_LIGHT },
});
