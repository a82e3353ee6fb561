import { applyMiddleware, combineReducers, legacy_createStore, type UnknownAction } from 'redux';
import { thunk } from 'redux-thunk';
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
const SELECT_STORE = auth.setters.setStore(undefined).type;

/** The state that survives a sign-out or store switch. The rest is reset, so no data leaks into the next. */
function survivingState(action: UnknownAction, state: RootState): Partial<RootState> {
  const { auth: session, phoneInfo: device } = state;
  if (action.type === SIGN_OUT) return { phoneInfo: device };
  const selected = (action as { payload?: RootState['auth']['store'] }).payload;
  const isOtherStore = action.type === SELECT_STORE && selected && selected.url_id !== session.store.url_id;
  if (!isOtherStore) return state;
  // A user who has postponed the survey is not asked again in each store.
  const { _clickCsat } = state.dashboard;
  return { phoneInfo: device, auth: session, dashboard: { ...dashboard.initial, _clickCsat } };
}

const reducer: typeof reduceSlices = (state, action) =>
  reduceSlices(state && survivingState(action, state as RootState), action);

export const store = legacy_createStore(reducer, applyMiddleware(thunk));

export const dispatch = store.dispatch;
