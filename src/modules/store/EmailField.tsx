import { useState } from 'react';
import { View } from 'react-native';
import { Chips, Input } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { isEmail } from '@/utils';

type Props = { emails: string[]; onChange: (emails: string[]) => void };

/** At least one address must remain. */
export function EmailField({ emails, onChange }: Props) {
  const [typed, setTyped] = useState('');

  function add(email: string) {
    onChange([...emails, email]);
    setTyped('');
  }

  function submit(email: string) {
    if (isEmail(email)) add(email);
    else if (email) toast.error(language.please_input_correct_email, 3000);
  }

  return (
    <View>
      <Input
        title={language.email}
        placeholder={language.storeEmailExample}
        keyboardType="email-address"
        value={typed}
        onChangeText={setTyped}
        onSubmit={submit}
        onEndEditing={(submitted, left) => !submitted && isEmail(left) && add(left)}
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
