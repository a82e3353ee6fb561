export * from './values';
export * from './money';
export * from './dates';
export * from './files';
