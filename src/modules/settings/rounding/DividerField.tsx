import { useState } from 'react';
import { Input } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';

type Props = {
  value: number;
  onChange: (value: number) => void;
  /** Whether there is something in the field that does not count yet. */
  onTyping?: (isTyping: boolean) => void;
  disabled?: boolean;
};

const BRIEFLY = 3000;

/** The amount whose multiples bills are rounded to. It counts once the user leaves the field, and can't be nothing. */
export function DividerField({ value, onChange, onTyping, disabled }: Props) {
  const [typed, setTyped] = useState<number>();
  return (
    <Input
      decimal
      currency
      title={language.modSetting.divisorVal}
      value={typed ?? value}
      disabled={disabled}
      onChangeText={(next) => {
        setTyped(next);
        onTyping?.(true);
      }}
      onEndEditing={() => {
        if (typed) onChange(typed);
        else if (typed === 0 || !value) toast.error(language.modSetting.divisorGreater, BRIEFLY);
        setTyped(undefined);
        onTyping?.(false);
      }}
    />
  );
}
