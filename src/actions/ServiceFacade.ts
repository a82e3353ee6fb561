// What screens and the kit take from the layers below: the store, its setters, every action and the road to the service.
export { dispatch, store, type RootState } from '@/state';
export * from '@/state/setters';
export * from '@/services/clipboard';
export * from '@/services/conditions';
export * from '@/services/config';
export * from '@/services/endpoint';
export { ENDPOINTS } from '@/services/endpoints';
export * from '@/services/http';
export * from './ActionIndex';
