import { load } from '@/services/makers';
import type { ContactPerson } from '@/state/records';
import { setContactPerson } from '@/state/setters';

export const GET_CONTACT_PERSON_ACTION = load<ContactPerson[]>('CONTACT_PERSON', setContactPerson, {
  fail: 'nowhere',
});
