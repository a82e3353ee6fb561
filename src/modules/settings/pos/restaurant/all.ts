/** Lists that are put in order are read in one page. */
export const ALL = { per_page: 999 };
