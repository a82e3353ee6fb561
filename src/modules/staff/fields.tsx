import { GET_STAFF_ROLES_ACTION, type RoleOption } from '@/actions/ServiceFacade';
import { Input, LookupField, SwitchLabel, type Draft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag, Id } from '@/state/records';

export type AccountForm = {
  code: string;
  role: { id: Id; value?: string } | null;
  is_server: Flag;
  password: string;
};

type Props<Form extends AccountForm> = { draft: Draft<Form>; disabled?: boolean };

export const RoleField = <Form extends AccountForm>({ draft, disabled }: Props<Form>) => (
  <LookupField<RoleOption>
    title={`${language.role} *`}
    read={() => GET_STAFF_ROLES_ACTION()}
    textOf={({ name }) => name}
    value={draft.values.role}
    disabled={disabled}
    onChange={({ id, value }) => draft.text('role').onChangeText({ id, value })}
  />
);

export const PosIdField = <Form extends AccountForm>({ draft, disabled }: Props<Form>) => (
  <Input title={language.posAccessId} disabled={disabled} {...draft.text('code')} />
);

export const WaiterSwitch = <Form extends AccountForm>({ draft, disabled }: Props<Form>) => (
  <SwitchLabel
    label={language.posWaiter}
    desc={language.pos_waiter_desc}
    disabled={disabled}
    {...draft.flag('is_server')}
  />
);
