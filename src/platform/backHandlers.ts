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

/** A text field keeps its keys from bubbling. In a dialog, Escape closes the dialog all the same. */
function handleEscapeInField(event: KeyboardEvent): void {
  const { target } = event;
  const isInDialog = target instanceof Element && target.closest('[role$=dialog]');
  if (isInDialog && target.matches('input, textarea')) handleEscape(event);
}

/** A fallback is asked after all others, whenever it was added. Returns the unsubscribe function. */
export function addBackHandler(handler: BackHandler, { isFallback = false } = {}): () => void {
  handlers.splice(isFallback ? 0 : handlers.length, 0, handler);
  document.addEventListener('keydown', handleEscape);
  document.addEventListener('keydown', handleEscapeInField, true);
  return () => {
    if (handlers.includes(handler)) handlers.splice(handlers.indexOf(handler), 1);
    if (handlers.length > 0) return;
    document.removeEventListener('keydown', handleEscape);
    document.removeEventListener('keydown', handleEscapeInField, true);
  };
}
