import { CREATE_DEPOSIT_ACTION } from '@/actions/ServiceFacade';
import { newProgramme } from './programme';
import { ProgrammeForm } from './ProgrammeForm';

/** A new deposit for customers to buy. */
export const DepositForm = () => <ProgrammeForm start={newProgramme} onSave={CREATE_DEPOSIT_ACTION} />;
