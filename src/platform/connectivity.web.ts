/** Reports the current connectivity, then each change. */
export function watchConnection(onChange: (connected: boolean) => void) {
  const report = () => onChange(navigator.onLine);
  report();
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}
