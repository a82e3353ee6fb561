import { useEffect, useRef } from 'react';

/**
 * Runs a step only while the component is there. An answer can arrive after the user has closed its sheet and opened
 * the next one.
 */
export function useIfMounted() {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);
  return (step: () => unknown) => isMounted.current && step();
}
