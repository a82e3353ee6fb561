/** New stores are opened in Indonesia, down to its cities. */
export const IN_INDONESIA = {
  levels: ['country', 'province', 'city'],
  countries: { search_column: 'name', search_text: 'indonesia' },
} as const;
