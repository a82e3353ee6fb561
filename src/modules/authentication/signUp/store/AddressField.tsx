import { StyleSheet, Text, View } from 'react-native';
import { config } from '@/actions/ServiceFacade';
import { Icon, Input, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLUE_LIGHT2, GREEN, PRIMARY_COLOR, TextStyles } from '@/theme';
import type { useStoreAddress } from './useStoreAddress';

export function AddressField(props: ReturnType<typeof useStoreAddress>) {
  const { address, setAddress, isFree, isTaken, suggestions } = props;
  return (
    <View style={styles.field}>
      <Input
        title={`URL ${language.store}`}
        value={address}
        onChangeText={setAddress}
        rightPlaceholder={`.${config.settings.shopDomain}`}
        rightPlaceholderTextColor={PRIMARY_COLOR}
        errMsg={isTaken && language.url_already_used}
      />
      {isTaken && suggestions.length > 0 && (
        <View style={styles.others}>
          <Text style={TextStyles.regular}>{language.available}: </Text>
          {suggestions.map((other) => (
            <Touch key={other} onPress={() => setAddress(other)} style={styles.other}>
              <Text style={TextStyles.boldBlue}>{other}</Text>
            </Touch>
          ))}
        </View>
      )}
      {isFree && (
        <View style={styles.free}>
          <Icon name="checkmark-circle" source="ii" size={20} color={GREEN} container={styles.check} />
          <Text style={TextStyles.regularGreen}>{language.available}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  others: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderRadius: 10,
    backgroundColor: BLUE_LIGHT2,
  },
  other: { paddingVertical: 4 },
  free: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  check: { width: 20, height: 20 },
});
