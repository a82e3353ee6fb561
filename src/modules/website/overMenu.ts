/** Room below a page, so that the menu that floats over it covers nothing. */
export const overMenu = { paddingBottom: 72 };
