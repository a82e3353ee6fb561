import { DELETE_DEPOSIT_ACTION, GET_DEPOSITS_ACTION, UPDATE_DEPOSIT_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { programmeOf } from './programme';
import { ProgrammeForm } from './ProgrammeForm';

export function DepositDetail() {
  const toDeposits = useReturnToList('DEPOSIT_SCREEN');
  const { deposit } = useParams('DEPOSIT_NAVIGATOR', 'DEPOSIT_DETAIL_SCREEN');
  const may = useMay('deposit');
  return (
    <ProgrammeForm
      start={programmeOf(deposit)}
      isLocked={!may('update')}
      read={() => readRow(GET_DEPOSITS_ACTION(), deposit.id)}
      onSave={(body) => UPDATE_DEPOSIT_ACTION(body, deposit.id)}
    >
      {may('destroy') && (
        <DeleteRecord
          question={language.modDeposit.deleteConfirm}
          onDelete={() => DELETE_DEPOSIT_ACTION(deposit.id)}
          onDeleted={toDeposits}
        />
      )}
    </ProgrammeForm>
  );
}
