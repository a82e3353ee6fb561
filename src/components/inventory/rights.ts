import type { useRights } from '../hooks/useRights';

/** A stock document opens with its module's `show` right; a draft also for whoever may edit it. */
export const mayOpenStockDocument = (
  can: ReturnType<typeof useRights>,
  module: string,
  { isDraft = false } = {},
) =>
  can({ permission: { module, feature: 'show' } }) ||
  (isDraft && can({ permission: { module, feature: 'update' } }));
