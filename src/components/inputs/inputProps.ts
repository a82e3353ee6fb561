import type { ReactNode, Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';
import type { FieldLook } from './Field';
import type { TypedRules, TypedValue } from './typed';
import type { LockProps } from './useFieldFocus';
import type { SuggestionProps } from './useSuggestions';

export type Reports<Value, Item> = {
  /**
   * Every accepted change, with the suggestion that was picked. `byUser` is false where the field itself reports:
   * one with a maximum does when it is first shown, and when the maximum changes.
   */
  onChangeText?: (value: Value, item: Item | undefined, byUser: boolean) => void;
  onSubmit?: (value: Value) => void;
  /** `submitted` says that the return key was the last thing done. */
  onEndEditing?: (submitted: boolean, value: Value) => void;
};

type OfText<Item> = { number?: false; decimal?: false } & Reports<string, Item>;
type OfNumber<Item> = ({ number: true; decimal?: boolean } | { decimal: true; number?: boolean }) &
  Reports<number, Item>;

type PassedOn =
  | 'aria-label'
  | 'placeholder'
  | 'placeholderTextColor'
  | 'autoComplete'
  | 'autoFocus'
  | 'maxLength'
  | 'multiline'
  | 'returnKeyType';

export type InputProps<Item> = FieldLook &
  LockProps &
  SuggestionProps<Item> &
  Omit<TypedRules, 'number' | 'decimal' | 'keyboardType'> &
  Pick<TextInputProps, PassedOn | 'keyboardType' | 'testID'> &
  (OfText<Item> | OfNumber<Item>) & {
    ref?: Ref<TextInput>;
    value?: TypedValue;
    secure?: boolean;
    /** Minus and plus buttons. */
    multiplier?: boolean;
    leftPlaceholder?: string;
    rightPlaceholder?: string;
    rightPlaceholderTextColor?: string;
    renderLeftComponent?: () => ReactNode;
    renderRightComponent?: () => ReactNode;
    /** A press on the text does something else than editing it; goes with `readOnly`. */
    pressable?: boolean;
    onPress?: () => void;
    onFocus?: () => void;
    onBlur?: () => void;
    clearOnBlur?: boolean;
    clearOnSubmit?: boolean;
    clearOnSelect?: boolean;
    blurOnSelect?: boolean;
    /** Accepted, without an effect. */
    mask?: string;
    style?: StyleProp<TextStyle>;
  };
