export const kit = {
  tryAgain: 'Try again',
  loadFailed: "This couldn't be loaded.",
  noRights: "Your role doesn't open this page. The owner can change that.",
};
