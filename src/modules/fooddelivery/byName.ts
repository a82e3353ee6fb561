/** Finds something by its name, as the partner's lists take it. */
export const byName = (search_text: string) => ({ search_column: 'name', search_text });
