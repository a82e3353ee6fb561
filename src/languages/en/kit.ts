export const kit = {
  tryAgain: 'Try again',
  loadFailed: "This couldn't be loaded.",
  reloadFailed: "This couldn't be refreshed and may be out of date.",
  mayBeStored: 'This may have gone through. Please check before you try again.',
  savedAfterAll: 'It was saved after all.',
  sessionEnded: 'Your session has ended. Please sign in again.',
  takesLong: 'This is taking a while. Load it again to go on.',
  notReadAgain: "This couldn't be read again, so nothing was saved. Please try again.",
  close: 'Close',
  noRights: "You don't have access to this page. Ask the store owner.",
  uploading: 'Uploading…',
  countOf: 'of',
};
