import { DELETE_DEPOSIT_ACTION, UPDATE_DEPOSIT_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, useMay, useParams, useReturnToList } from '@/components/SharedComponents';
import { language } from '@/languages';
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
