export * from './colors';
export * from './fonts';
export * from './space';
export { TextStyles } from './text';
export { ContainerStyles } from './containers';
export * from '@/assets';
