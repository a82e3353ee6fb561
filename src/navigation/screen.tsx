import { screen } from '@/components/layout/screen';

export { screen, type Screen } from '@/components/layout/screen';

/** Stands for a screen that is still to be built. */
export const later = screen(() => import('@/modules/common/NotAvailableMenu'), 'NotAvailableMenu');
