import { useLayoutEffect, useRef } from 'react';

/**
 * The newest value, for handlers of events that can arrive before the next render, such as a scanner's last digit
 * and Enter. A handler that sets the state sets it here as well.
 */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return {
    get: () => latest.current,
    set: (next: Value) => {
      latest.current = next;
    },
  };
}
