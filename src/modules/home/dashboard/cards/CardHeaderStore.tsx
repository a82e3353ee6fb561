import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/actions/ServiceFacade';
import { Icon, ImageFallback } from '@/components/SharedComponents';
import { openUrl } from '@/services/pages';
import type { StoreRecord } from '@/state/records';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';

export function CardHeaderStore({ store }: { store: Partial<StoreRecord> }) {
  const address = `${store.url_id}.${config.settings.shopDomain}`;
  return (
    <View style={styles.row}>
      <ImageFallback uri={store.logo} style={styles.logo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TextStyles.semiBold1}>
          {store.name}
        </Text>
        <Text numberOfLines={1} style={TextStyles.regularGrey}>
          {address}
        </Text>
      </View>
      <Icon
        name="link-external"
        source="oo"
        size={24}
        color={PRIMARY_COLOR}
        label="onlineStore"
        onPress={() => openUrl(address)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  logo: { width: 40, height: 40, borderRadius: 20, borderWidth: 1, borderColor: WHITE1 },
  texts: { flex: 1 },
});
