import { BLACK } from '@/theme';
import { readNumber } from '@/utils';
import { Icon } from '../media/Icon';
import { stepNumber, type TypedRules, type TypedValue } from './typed';

type Props = Pick<TypedRules, 'minNumber' | 'maxNumber'> & {
  step: 1 | -1;
  value: TypedValue;
  disabled?: boolean;
  onStep: (next: number) => void;
};

/** A stepper's minus or plus button. Unlike typing, it also respects a bound of 0. */
export function StepButton({ step, value, disabled, minNumber, maxNumber, onStep }: Props) {
  const number = readNumber(value);
  const isAtBound =
    step === 1 ? maxNumber != null && number >= maxNumber : minNumber != null && number <= minNumber;
  const isOff = disabled || isAtBound;
  return (
    <Icon
      name={step === 1 ? 'plus' : 'minus'}
      label={step === 1 ? 'increase' : 'decrease'}
      color={BLACK}
      disabled={isOff}
      container={isOff && { opacity: 0.75 }}
      onPress={() => onStep(stepNumber(number, step))}
    />
  );
}
