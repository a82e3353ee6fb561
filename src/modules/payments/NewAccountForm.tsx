import { useState, type ComponentProps } from 'react';
import { Keyboard, Text } from 'react-native';
import {
  Foot,
  FootButton,
  FootSideButton,
  Input,
  Modal,
  Notice,
  Page,
  SheetForm,
  useGoBack,
  useUnsaved,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { GREEN1, TextStyles } from '@/theme';
import { AccountFields, isAccountComplete, noAccount, type Account } from './AccountFields';

type Props = Pick<ComponentProps<typeof AccountFields>, 'readBanks' | 'holder'> & {
  notice?: string;
  saveTitle?: string;
  /** The toast for an incomplete form; without it the button is disabled until all is filled in. */
  missing?: string;
  /** Shown above the password field. */
  question: string;
  /** Keeps the typed password after a failed save. */
  keepsPassword?: boolean;
  onSave: (account: Account, password: string) => Promise<{ status: boolean }>;
  onSaved: () => void;
};

/** Adds a payout account, confirmed with the user's password. */
export function NewAccountForm({ notice, missing = '', onSave, onSaved, ...props }: Props) {
  const goBack = useGoBack();
  const [account, setAccount] = useState(noAccount);
  useUnsaved(account !== noAccount);
  const [isAsking, setAsking] = useState(false);
  const [password, setPassword] = useState('');
  const isComplete = isAccountComplete(account);

  function askForPassword() {
    Keyboard.dismiss();
    if (isComplete) setAsking(true);
    else toast.error(missing);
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
    <Page
      foot={
        <Foot>
          <FootSideButton title={language.cancel} onPress={goBack} />
          <FootButton
            title={props.saveTitle ?? language.save}
            color={GREEN1}
            disabled={!isComplete && !missing}
            onPress={askForPassword}
          />
        </Foot>
      }
    >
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
    </Page>
  );
}
