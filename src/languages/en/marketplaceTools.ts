/** Syncing marketplace orders and selecting them in bulk. */
export const marketplaceTools = {
  update: 'Update',
  notDownloaded: "orders couldn't be downloaded",
  reason: 'Reason',
  closedUntil: 'Closed until',
  closedNote: 'Note for buyers (optional)',
  printLabel: 'Print label',
  labelAlone: 'Label only',
  labelWithProducts: 'Label with product list',
  wantsToCancel: 'The buyer wants to cancel this order.',
  agreeToCancel: 'Agree to cancel',
  agreeQuestion: "Accept the buyer's request to cancel this order?",
};
