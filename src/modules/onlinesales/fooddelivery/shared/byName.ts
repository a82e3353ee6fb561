/** Search params for the GrabFood list endpoints. */
export const byName = (search_text: string) => ({ search_column: 'name', search_text });
