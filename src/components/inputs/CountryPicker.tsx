import { FlashList } from '@shopify/flash-list';
import { use, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language, type LanguageCode } from '@/languages';
import { GRAY_TEXT, TextStyles, WHITE1 } from '@/theme';
import { Touch } from '../buttons/Touch';
import { FormHeader } from '../headers/FormHeader';
import { marginOf, useScreen } from '../hooks/useScreen';
import { Modal } from '../overlays/Modal';
import { CountryFlag } from './CountryFlag';
import { InputSearch } from './InputSearch';
import { findCountries, listCountries, type Country } from './phone';

type Props = { isVisible: boolean; onClose: () => void; onPick: (country: Country) => void };

const names: Record<LanguageCode, () => Promise<{ countries: Record<string, string> }>> = {
  id: () => import('@/languages/countries/id'),
  en: () => import('@/languages/countries/en'),
  cn: () => import('@/languages/countries/cn'),
};

/** A full-screen, searchable list of countries and their dial codes. */
export function CountryPicker({ isVisible, onClose, onPick }: Props) {
  const [countries] = useState(() =>
    names[language.currentLanguage]().then((module) => listCountries(module.countries)),
  );
  const [search, setSearch] = useState('');
  const { width, isTablet } = useScreen();
  const all = use(countries);
  return (
    <Modal isVisible={isVisible} onClose={onClose} place="right" backdropOpacity={0}>
      <FormHeader title={language.chooseCountry} onClose={onClose} textStyle={isTablet && styles.centred} />
      <View style={[styles.page, { marginHorizontal: marginOf(width, isTablet) }]}>
        <InputSearch value={search} onChangeText={setSearch} wrapperStyle={styles.search} />
        <FlashList
          data={findCountries(all, search)}
          keyExtractor={({ code }) => code}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item }) => (
            <Touch
              pressedColor={WHITE1}
              onPress={() => {
                onClose();
                onPick(item);
              }}
              style={styles.row}
            >
              <CountryFlag code={item.code} />
              <Text numberOfLines={1} style={[TextStyles.semiBold, styles.name]}>
                {item.name}
              </Text>
              <Text style={[TextStyles.regular, { color: GRAY_TEXT }]}>({item.dialCode})</Text>
            </Touch>
          )}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  page: { flex: 1 },
  search: { margin: 12 },
  row: {
    minHeight: 44,
    marginHorizontal: 8,
    paddingHorizontal: 8,
    gap: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 5,
  },
  name: { flex: 1 },
});
