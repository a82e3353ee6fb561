import { View } from 'react-native';
import { Chips, Input } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { isEmail, splitAtCommas } from '@/utils';

type Props = {
  emails: string[];
  onChange: (emails: string[]) => void;
  /** What isn't one of the `emails` yet. */
  typed: string;
  onType: (text: string) => void;
};

/** At least one address must remain. */
export function EmailField({ emails, onChange, typed, onType }: Props) {
  function add(text: string, isSubmitted: boolean) {
    const added = splitAtCommas(text);
    if (!added.length) return;
    if (added.every(isEmail)) {
      onChange([...emails, ...added]);
      onType('');
    } else if (isSubmitted) toast.error(language.please_input_correct_email, 3000);
  }

  return (
    <View>
      <Input
        title={language.email}
        placeholder={language.storeEmailExample}
        keyboardType="email-address"
        value={typed}
        onChangeText={onType}
        onSubmit={(text) => add(text, true)}
        onEndEditing={(submitted, left) => submitted || add(left, false)}
      />
      <Chips
        chosen={emails.map((value, id) => ({ id, value }))}
        onRemove={
          emails.length > 1 ? ({ id }) => onChange(emails.filter((_email, index) => index !== id)) : undefined
        }
      />
    </View>
  );
}
