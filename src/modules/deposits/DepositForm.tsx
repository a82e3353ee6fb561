import { CREATE_DEPOSIT_ACTION } from '@/actions/ServiceFacade';
import { newProgramme } from './programme';
import { ProgrammeForm } from './ProgrammeForm';

export const DepositForm = () => <ProgrammeForm start={newProgramme} onSave={CREATE_DEPOSIT_ACTION} />;
