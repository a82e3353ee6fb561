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

type Props<Form extends AccountForm> = { draft: Draft<Form> };

export const RoleField = <Form extends AccountForm>({ draft }: Props<Form>) => (
  <LookupField<RoleOption>
    title={`${language.role} *`}
    read={() => GET_STAFF_ROLES_ACTION()}
    textOf={({ name }) => name}
    value={draft.values.role}
    onChange={(role) => draft.text('role').onChangeText(role)}
  />
);

export const PosIdField = <Form extends AccountForm>({ draft }: Props<Form>) => (
  <Input title={language.posAccessId} {...draft.text('code')} />
);

export const WaiterSwitch = <Form extends AccountForm>({ draft }: Props<Form>) => (
  <SwitchLabel label={language.posWaiter} desc={language.pos_waiter_desc} {...draft.flag('is_server')} />
);
