export * from './brand';
export * from './empty';
export * from './flags';
export * from './loader';
export * from './system';
export type { Picture } from './types';
