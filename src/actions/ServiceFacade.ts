// The facade through which screens and the kit import the Redux store, its setters, the actions and the
// services.
export { dispatch, store, type RootState } from '@/state';
export * from '@/state/setters';
export * from '@/services/clipboard';
export * from '@/services/conditions';
export * from '@/services/config';
export * from '@/services/endpoint';
export { ENDPOINTS } from '@/services/endpoints';
export * from '@/services/http';
export * from './ActionIndex';
