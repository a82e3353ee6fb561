import { GET_STORES_ACTION } from '@/actions/stores';
import { useAppSelector } from '@/state/hooks';
import { useReduxRecord } from './useReduxRecord';

const readStores = () => GET_STORES_ACTION({ set: true });

/** All stores of the user. */
export const useStores = () =>
  useReduxRecord(
    useAppSelector((state) => state.auth.stores),
    readStores,
  );
