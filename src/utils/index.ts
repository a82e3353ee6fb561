export * from './values';
export * from './money';
export * from './dates';
export * from './clock';
export * from './files';
