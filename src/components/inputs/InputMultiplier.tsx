import { useState, type ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { readNumber } from '@/utils';
import { useLatest } from '../hooks/useLatest';
import { useOnChange } from '../hooks/useOnChange';
import { Input } from './Input';
import { StepButton } from './StepButton';
import { clampNumber, showValue, type TypedValue } from './typed';

type Passed =
  | 'ref'
  | 'title'
  | 'aria-label'
  | 'disabled'
  | 'readOnly'
  | 'autoFocus'
  | 'placeholder'
  | 'onFocus'
  | 'onBlur'
  | 'clearOnBlur'
  | 'clearOnSubmit'
  | 'keepsNumber'
  | 'container'
  | 'rowStyle'
  | 'style';

type Props = Pick<ComponentProps<typeof Input>, Passed> & {
  value?: TypedValue;
  onChangeText?: (quantity: number) => void;
  onSubmit?: (quantity: number) => void;
  onEndEditing?: (submitted: boolean, quantity: number) => void;
  /** A typed amount may exceed `maxNumber`; only the plus button stops there. */
  number?: boolean;
  /** Clamps a typed amount to `maxNumber`. */
  decimal?: boolean;
  /** Integers only. */
  whole?: boolean;
  /** A lower typed amount is reported as this minimum, and displayed as it after blur. */
  minNumber?: number;
  maxNumber?: number;
};

const BUTTONS = 90;
const DIGIT = 8;

/** A quantity stepper: a number input between minus and plus buttons. One with a fixed width grows with its number. */
export function InputMultiplier(props: Props) {
  const {
    value = 0,
    onChangeText,
    number: _number,
    decimal,
    whole,
    minNumber,
    maxNumber,
    container,
    style,
    ...input
  } = props;
  const { fontScale } = useWindowDimensions();
  const [quantity, setQuantity] = useState(() => readNumber(value));
  useOnChange(value, () => setQuantity(readNumber(value)));
  const latest = useLatest(quantity);
  const max = decimal ? maxNumber : undefined;

  function change(next: number) {
    latest.set(next);
    setQuantity(next);
    onChangeText?.(next);
  }

  const button = (step: 1 | -1) => (
    <StepButton
      step={step}
      value={quantity}
      latest={latest.get}
      disabled={input.disabled}
      minNumber={minNumber}
      maxNumber={maxNumber}
      onStep={(next) => change(clampNumber(next, { maxNumber: max }))}
    />
  );
  const isFixed = StyleSheet.flatten(container)?.width !== undefined;
  const minWidth = BUTTONS + DIGIT * fontScale * showValue(quantity, { decimal: true }).length;
  return (
    <Input
      {...input}
      decimal
      prefixDecimal={whole ? 0 : undefined}
      value={quantity}
      minNumber={minNumber}
      maxNumber={max}
      onChangeText={change}
      renderLeftComponent={() => button(-1)}
      renderRightComponent={() => button(1)}
      container={[container, isFixed && { minWidth }]}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', paddingHorizontal: 4 } });
