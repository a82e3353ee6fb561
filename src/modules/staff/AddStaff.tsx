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

/** An account is identified by its e-mail address or its POS password. */
export function AddStaff() {
  const draft = useDraft(NOBODY);
  const [isHelpOpen, setHelpOpen] = useState(false);
  const { role, ...account } = draft.values;
  const isKnown = isEmail(account.email) || account.password !== '';
  return (
    <FormScreen
      onSave={
        account.name && role && isKnown ? () => ADD_STAFF_ACTION({ ...account, role_id: role.id }) : undefined
      }
    >
      <Input title={`${language.name} *`} {...draft.text('name')} />
      <Input title={language.email} keyboardType="email-address" {...draft.text('email')} />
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
