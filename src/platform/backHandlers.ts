// A browser's stand-in for Android's list of back button handlers. For browser twins only.

/** Returns whether it has dealt with the request. */
type BackHandler = () => boolean;

const handlers: BackHandler[] = [];

/** Asks the handlers, the latest first. Returns false when there is nothing to go back from. */
export const requestBack = (): boolean => [...handlers].reverse().some((handle) => handle());

function handleEscape(event: KeyboardEvent): void {
  // Escape that ends the composing of a character belongs to the text field.
  if (event.key !== 'Escape' || event.isComposing || event.defaultPrevented) return;
  if (requestBack()) event.preventDefault();
}

/** A fallback is asked after all others, whenever it was added. Returns the unsubscribe function. */
export function addBackHandler(handler: BackHandler, { isFallback = false } = {}): () => void {
  handlers.splice(isFallback ? 0 : handlers.length, 0, handler);
  document.addEventListener('keydown', handleEscape);
  return () => {
    if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length === 0) document.removeEventListener('keydown', handleEscape);
  };
}
