/*
 * Defines a stack with a single route, which previews the receipt note and takes no params from
 * the caller.
 */
import { screen } from '../screen';
import { makeStack } from '../table';

export type ReceiptNoteRoutes = {
  PREVIEW_RECEIPT_NOTE: undefined;
};

export const ReceiptNoteNavigator = makeStack<ReceiptNoteRoutes>({
  PREVIEW_RECEIPT_NOTE: {
    screen: screen(() => import('@/modules/settings/pos/general/PreviewReceiptNote'), 'PreviewReceiptNote'),
    header: 'form',
    title: 'modGlobal.preview',
  },
});
