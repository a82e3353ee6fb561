import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, TextInput, View, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import { GRAY5, GRAY7, TextStyles, WHITE1 } from '@/theme';
import { Icon } from '../views/Icon';

type Props = {
  value?: string;
  placeholder?: string;
  onChangeText?: (text: string) => void;
  /** The text to search for: by the search key at once, else after a pause in typing. */
  onSearch?: (text: string) => void;
  wrapperStyle?: StyleProp<ViewStyle>;
};

const PAUSE = 500;

/** The search box above a list. */
export function InputSearch({ value = '', placeholder, onChangeText, onSearch, wrapperStyle }: Props) {
  const [text, setText] = useState(value);
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    setText(value);
  }
  const search = useEffectEvent(() => onSearch?.(text));
  useEffect(() => {
    const timer = setTimeout(search, text ? PAUSE : 0);
    return () => clearTimeout(timer);
  }, [text]);

  function change(next: string) {
    setText(next);
    onChangeText?.(next);
  }

  return (
    <View style={[styles.box, wrapperStyle]}>
      <Icon name="search" color={GRAY5} />
      <TextInput
        value={text}
        onChangeText={change}
        onSubmitEditing={() => onSearch?.(text)}
        placeholder={placeholder ?? language.search}
        placeholderTextColor={GRAY7}
        returnKeyType="search"
        autoCorrect={false}
        testID="search"
        aria-label={placeholder ?? language.search}
        style={[TextStyles.regular, styles.input]}
      />
      {text !== '' && (
        <Icon name="x" size={12} label="reset" onPress={() => change('')} container={styles.clear} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 40, flexDirection: 'row', alignItems: 'center', borderRadius: 20, backgroundColor: WHITE1 },
  input: { flex: 1, height: 40, outlineWidth: 0, outlineStyle: 'solid' },
  clear: { width: 20, height: 20, borderRadius: 10, marginRight: 10, backgroundColor: '#EEEEEE' },
});
