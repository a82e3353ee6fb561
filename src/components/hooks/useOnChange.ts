import { useState } from 'react';

const NEVER = Symbol('never');

/**
 * Adjusts the component's own state when a prop changes. It runs during render, not in an effect, so old
 * state is never rendered with the new prop; `onChange` must do nothing but set that state. With `immediate`
 * it also runs in the first render.
 */
export function useOnChange(value: unknown, onChange: () => void, { immediate = false } = {}) {
  const [previous, setPrevious] = useState(() => (immediate ? NEVER : value));
  if (!Object.is(previous, value)) {
    setPrevious(() => value);
    onChange();
  }
}
