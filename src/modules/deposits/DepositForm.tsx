import { CREATE_DEPOSIT_ACTION } from '@/actions/ServiceFacade';
import { newProgramme, programmeBody } from './programme';
import { ProgrammeForm } from './ProgrammeForm';

export const DepositForm = () => (
  <ProgrammeForm start={newProgramme} onSave={({ values }) => CREATE_DEPOSIT_ACTION(programmeBody(values))} />
);
