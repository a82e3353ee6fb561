import { useSelector } from 'react-redux';
import type { RootState } from '.';

export const useAppSelector = useSelector.withTypes<RootState>();

/** The merchant's store (not the Redux one); an empty object until one is selected. */
export const useSelectedStore = () => useAppSelector((state) => state.auth.store);
