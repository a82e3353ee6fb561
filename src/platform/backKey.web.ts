const handlers: (() => boolean)[] = [];

/** Escape and the browser's back button are the back key. The last to listen is asked first. */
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
  // One entry of history lies under the app, so that the back button stays in it.
  window.history.pushState(null, '');
  window.addEventListener('popstate', () => {
    if (press()) window.history.pushState(null, '');
    else window.history.back();
  });
  // Caught on its way down: text fields keep their keys to themselves.
  const onKey = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && press()) event.preventDefault();
  };
  window.addEventListener('keydown', onKey, true);
}
