/** Writes to branches share one queue, so that the list knows when its rows are about to change. */
export const BRANCH_QUEUE = 'branches';
