const handlers: (() => boolean)[] = [];

/** Escape and the browser's back button act as the back key. Handlers run last in, first out. */
export function onBackKey(handler: () => boolean) {
  if (handlers.length === 0) listen();
  handlers.push(handler);
  return () => {
    handlers.splice(handlers.lastIndexOf(handler), 1);
  };
}

const press = () => [...handlers].reverse().some((handler) => handler());

let listening = false;
function listen() {
  if (listening) return;
  listening = true;
  // An extra history entry keeps the back button from leaving the app.
  window.history.pushState(null, '');
  window.addEventListener('popstate', () => {
    if (press()) window.history.pushState(null, '');
    else window.history.back();
  });
  // Listens in the capture phase, because text fields stop key events from bubbling.
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && press()) event.preventDefault();
  };
  window.addEventListener('keydown', onKey, true);
}
