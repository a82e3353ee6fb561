import { BLACK } from '@/theme';
import { readNumber } from '@/utils';
import { Icon } from '../media/Icon';
import { stepNumber, type TypedRules, type TypedValue } from './typed';

type Props = Pick<TypedRules, 'minNumber' | 'maxNumber'> & {
  step: 1 | -1;
  value: TypedValue;
  /** Reads the value that the previous press may have set without a render since. */
  latest: () => TypedValue;
  disabled?: boolean;
  onStep: (next: number) => void;
};

/** A stepper's minus or plus button. Unlike typing, it also respects a bound of 0. */
export function StepButton({ step, value, latest, disabled, minNumber, maxNumber, onStep }: Props) {
  const isAtBound = (number: number) =>
    step === 1 ? maxNumber != null && number >= maxNumber : minNumber != null && number <= minNumber;
  const isOff = disabled || isAtBound(readNumber(value));

  function press() {
    const number = readNumber(latest());
    if (!isAtBound(number)) onStep(stepNumber(number, step));
  }
  return (
    <Icon
      name={step === 1 ? 'plus' : 'minus'}
      label={step === 1 ? 'increase' : 'decrease'}
      color={BLACK}
      disabled={isOff}
      container={isOff && { opacity: 0.75 }}
      onPress={press}
    />
  );
}
