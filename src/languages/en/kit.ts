export const kit = {
  tryAgain: 'Try again',
  loadFailed: "This couldn't be loaded.",
  reloadFailed: "This couldn't be refreshed and may be out of date.",
  noRights: "Your role doesn't open this page. The owner can change that.",
  countOf: 'of',
};
