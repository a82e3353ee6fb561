import { Input } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';

type Props = {
  value: number;
  /** The amount being typed, which is not validated until blur. */
  typed: number | undefined;
  onType: (typed: number | undefined) => void;
  onChange: (value: number) => void;
  disabled?: boolean;
};

export const warnOfMissingDivider = () => toast.error(language.modSetting.divisorGreater, 3000);

/** Bills are rounded to a multiple of this amount. Left empty, it reverts to its last value. */
export function DividerField({ value, typed, onType, onChange, disabled }: Props) {
  return (
    <Input
      decimal
      currency
      title={language.modSetting.divisorVal}
      value={typed ?? value}
      disabled={disabled}
      onChangeText={onType}
      onEndEditing={(_submitted, left) => {
        if (!left) warnOfMissingDivider();
        else if (left !== value) onChange(left);
        onType(undefined);
      }}
    />
  );
}
