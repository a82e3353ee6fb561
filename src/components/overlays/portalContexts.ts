import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { createContext, type Context } from 'react';

/** React Native has no real portals, so `Portal` re-provides these contexts around its content. */
export const portalContexts = [
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
] as Context<unknown>[];

/** Like `createContext`, for a value that must also reach the dialogs and drop-down lists below its provider. */
export function createPortalContext<Value>(defaultValue: Value) {
  const context = createContext(defaultValue);
  portalContexts.push(context as Context<unknown>);
  return context;
}
