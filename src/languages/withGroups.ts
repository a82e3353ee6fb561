/** Leaves the groups in the prototype, where each is evaluated on first use. */
export const withGroups = <Texts extends object, Groups extends object>(
  texts: Texts,
  groups: Groups,
): Texts & Groups => Object.setPrototypeOf(texts, groups);
