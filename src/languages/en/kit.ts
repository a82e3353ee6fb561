export const kit = {
  tryAgain: 'Try again',
  loadFailed: "This couldn't be loaded.",
  reloadFailed: "This couldn't be refreshed and may be out of date.",
  noRights: "You don't have access to this page. Ask the store owner.",
  countOf: 'of',
};
