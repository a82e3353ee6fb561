import { DELETE_STAFF_ACTION, UPDATE_STAFF_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { sameId, toFlag } from '@/utils';
import { PosIdField, RoleField, WaiterSwitch, type AccountForm } from './fields';

export function DetailStaff() {
  const { ...account } = useParams('STAFF_NAVIGATOR', 'DETAIL_STAFF_SCREEN');
  const draft = useDraft<AccountForm>({
    code: account.code ?? '',
    role: { id: account.role_id, value: account.role_name },
    is_server: toFlag(account.is_server),
    password: '',
  });
  const { code, role, is_server, password } = draft.values;
  const { role: picked, ...others } = draft.changes;
  const isChanged =
    Object.keys(others).length > 0 || (picked !== undefined && !sameId(picked?.id, account.role_id));
  return (
    <FormScreen
      onSave={
        role && isChanged
          ? () =>
              UPDATE_STAFF_ACTION(
                { code, is_server, role_id: role.id, ...(password && { password }) },
                account.id,
              )
          : undefined
      }
    >
      <PosIdField draft={draft} />
      <RoleField draft={draft} />
      {!account.email && <Input secure title={language.password} {...draft.text('password')} />}
      <WaiterSwitch draft={draft} />
      <DeleteRecord
        question={`${language.confirm_delete_staff} "${account.name}"?`}
        onDelete={() => DELETE_STAFF_ACTION(account.id)}
      />
    </FormScreen>
  );
}
