import { useNavigationState, useRoute } from '@react-navigation/native';

/**
 * Whether this is the screen that its navigator shows. Unlike the focus, it stays while something covers them both, such
 * as the offline screen or an order that a message has opened.
 */
export function useIsCurrentEntry() {
  const { key } = useRoute();
  return useNavigationState(({ routes, index }) => routes[index]?.key === key);
}
