/** The floating menu clears the bar with a list's search box or a form's save button … */
export const OVER_BAR = 76;
/** … and the round button that adds something. */
export const OVER_ADD = 84;
