export const kit = {
  tryAgain: 'Try again',
  loadFailed: "This couldn't be loaded.",
};
