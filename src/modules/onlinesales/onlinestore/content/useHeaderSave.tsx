import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { CardSave } from '../CardButton';

/** Puts a save button into the header while there is something to save. */
export function useHeaderSave(isShown: boolean, save: () => unknown) {
  const navigation = useNavigation() as { setParams(params: object): void };
  const press = useEffectEvent(() => void save());
  useEffect(() => {
    const button = () => <CardSave onPress={() => press()} />;
    navigation.setParams({ renderRight: isShown ? button : undefined });
  }, [navigation, isShown]);
}
