import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { auth } from './auth';
import { dashboard, products, transaction } from './features';
import { blibliOrder, bukalapakOrder, lazadaOrder, shopeeOrder } from './marketplaces';
import { mobilestore } from './mobilestore';
import { componentCtx, global, notification, phoneInfo } from './shell';

const reduceSlices = combineReducers({
  global: global.reducer,
  auth: auth.reducer,
  notification: notification.reducer,
  phoneInfo: phoneInfo.reducer,
  componentCtx: componentCtx.reducer,
  dashboard: dashboard.reducer,
  products: products.reducer,
  mobilestore: mobilestore.reducer,
  transaction: transaction.reducer,
  lazadaOrder: lazadaOrder.reducer,
  bukalapakOrder: bukalapakOrder.reducer,
  blibliOrder: blibliOrder.reducer,
  shopeeOrder: shopeeOrder.reducer,
});

export type RootState = ReturnType<typeof reduceSlices>;

const SIGN_OUT = auth.setters.clearUser().type;

/** Signing out leaves nothing of the last account but the language and the insets of the device. */
const reducer: typeof reduceSlices = (state, action) =>
  reduceSlices(action.type === SIGN_OUT && state ? { phoneInfo: state.phoneInfo } : state, action);

export const store = configureStore({
  reducer,
  middleware: (defaults) => defaults({ immutableCheck: false, serializableCheck: false }),
});

export const dispatch = store.dispatch;
