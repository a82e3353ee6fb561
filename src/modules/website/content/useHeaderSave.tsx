import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { MainButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GREEN1 } from '@/theme';

/** Puts a save button into the header while there is something to save. */
export function useHeaderSave(isShown: boolean, save: () => unknown) {
  const navigation = useNavigation() as { setParams(params: object): void };
  const press = useEffectEvent(() => void save());
  useEffect(() => {
    const button = () => (
      <MainButton
        title={language.save}
        onPress={() => press()}
        style={{ backgroundColor: GREEN1 }}
        containerStyle={{ height: 36, minWidth: 88, marginRight: 8 }}
      />
    );
    navigation.setParams({ renderRight: isShown ? button : undefined });
  }, [navigation, isShown]);
}
