/** Tells each known state of the connection. */
export function watchConnection(tell: (connected: boolean) => void) {
  const look = () => tell(navigator.onLine);
  look();
  window.addEventListener('online', look);
  window.addEventListener('offline', look);
  return () => {
    window.removeEventListener('online', look);
    window.removeEventListener('offline', look);
  };
}
