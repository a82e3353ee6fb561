import { DELETE_DEPOSIT_ACTION, UPDATE_DEPOSIT_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, useParams, useMay } from '@/components/SharedComponents';
import { language } from '@/languages';
import { programmeOf } from './programme';
import { ProgrammeForm, toDeposits } from './ProgrammeForm';

/** A deposit that customers can buy. */
export function DepositDetail() {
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
