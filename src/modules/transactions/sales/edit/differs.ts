/**
 * Whether the form differs from its record. Compares loosely on purpose: 5 equals "5", but null differs from
 * "", so that an empty value can be saved.
 */
export const differsFromRecord = (record: object, values: object) =>
  Object.entries(values).some(([field, value]) => (record as Record<string, unknown>)[field] != value);
