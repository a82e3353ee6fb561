import { useState } from 'react';
import { ADD_STAFF_ACTION } from '@/actions/ServiceFacade';
import {
  FormScreen,
  FormSection,
  Input,
  InputPhone,
  SideButton,
  useDraft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { isEmail } from '@/utils';
import { PosIdField, RoleField, WaiterSwitch, type AccountForm } from './fields';
import { ModalAccessRights } from './ModalAccessRights';

type Form = AccountForm & { name: string; email: string; mobile: string };

const NOBODY: Form = { name: '', email: '', mobile: '', code: '', password: '', role: null, is_server: 0 };

/** Users sign in with their e-mail address, or only at the POS, with a password. */
export function AddStaff() {
  const draft = useDraft(NOBODY);
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { role, ...account } = draft.values;
  const isPosOnly = account.email === '';
  const canSignIn = isPosOnly ? account.password !== '' : isEmail(account.email);
  return (
    <FormScreen
      onSave={
        account.name && role && canSignIn
          ? () => ADD_STAFF_ACTION({ ...account, role_id: role.id })
          : undefined
      }
    >
      <Input title={`${language.name} *`} {...draft.text('name')} />
      <Input
        title={language.email}
        keyboardType="email-address"
        errMsg={isPosOnly || isEmail(account.email) ? undefined : language.email_invalid}
        {...draft.text('email')}
      />
      <InputPhone title={language.phone} {...draft.text('mobile')} />
      <RoleField draft={draft} />
      <SideButton
        title={`${language.accessRights}?`}
        iconBefore={{ name: 'help-circle', size: 16 }}
        textStyle={TextStyles.semiBoldGreyDark}
        containerStyle={{ alignSelf: 'flex-start' }}
        onPress={() => setHelpOpen(true)}
      />
      <FormSection title={language.posAccess}>
        <PosIdField draft={draft} />
        <Input secure title={`${language.password} *`} {...draft.text('password')} />
        <WaiterSwitch draft={draft} />
      </FormSection>
      <ModalAccessRights isVisible={isHelpOpen} onClose={() => setHelpOpen(false)} />
    </FormScreen>
  );
}
