import { useState, type ComponentProps } from 'react';
import { Text } from 'react-native';
import { FormScreen, Input, Modal, Notice, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { TextStyles } from '@/theme';
import { AccountFields, isAccountComplete, noAccount, type Account } from './AccountFields';

type Props = Pick<ComponentProps<typeof AccountFields>, 'readBanks' | 'holder'> & {
  notice?: string;
  saveTitle?: string;
  /** Said when something is missing; without it the button waits until all is filled in. */
  missing?: string;
  /** Above the field for the password. */
  question: string;
  /** A refusal leaves the password as it was typed. */
  keepsPassword?: boolean;
  onSave: (account: Account, password: string) => Promise<{ status: boolean }>;
  onSaved: () => void;
};

/** Names the account that a store is paid on, which takes the user's password. */
export function NewAccountForm({ notice, missing = '', onSave, onSaved, ...props }: Props) {
  const [account, setAccount] = useState(noAccount);
  const [isAsking, setAsking] = useState(false);
  const [password, setPassword] = useState('');
  const isComplete = isAccountComplete(account);

  async function ask() {
    if (isComplete) setAsking(true);
    else toast.error(missing);
    // The form stays: it is sent with the password.
    return { status: false };
  }

  async function save() {
    const result = await onSave(account, password);
    if (result.status) onSaved();
    else if (!props.keepsPassword) setPassword('');
    return result;
  }

  function cancel() {
    setPassword('');
    setAsking(false);
  }

  return (
    <FormScreen saveTitle={props.saveTitle} onSave={isComplete || missing ? ask : undefined}>
      {notice && <Notice text={notice} />}
      <AccountFields
        readBanks={props.readBanks}
        holder={props.holder}
        account={account}
        onChange={(change) => setAccount((before) => ({ ...before, ...change }))}
      />
      <Modal isVisible={isAsking} onClose={cancel} backdropOpacity={0.4}>
        <SheetForm
          title={language.modSettlement.confirmData}
          onClose={cancel}
          onSave={password ? save : undefined}
        >
          <Text style={TextStyles.regular}>{props.question}</Text>
          <Input
            secure
            title={language.password}
            placeholder={language.password}
            value={password}
            onChangeText={setPassword}
            autoComplete="current-password"
          />
        </SheetForm>
      </Modal>
    </FormScreen>
  );
}
