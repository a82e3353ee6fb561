/** How all lists of materials are asked for. */
export const newestFirst = { sort_column: 'created_time', sort_type: 'desc' };
