/**
 * Whether a form holds anything else than its record. 5 and "5" are the same; a record without a value is other
 * than any text, so that an empty one can be saved.
 */
export const differs = (record: object, values: object) =>
  Object.entries(values).some(([field, value]) => (record as Record<string, unknown>)[field] != value);
