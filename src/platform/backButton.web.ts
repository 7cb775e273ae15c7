import { getPageWindow } from './pageWindow';

/** Returns whether it has dealt with the request. */
type BackHandler = () => boolean;

/** Stands in for Android's list of back button handlers. */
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
function addBackHandler(handler: BackHandler, { isFallback = false } = {}): () => void {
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

/** Calls `close` at the browser's Back and at Escape. Returns the unsubscribe function. */
export const takeCloseRequests = (close: () => void): (() => void) =>
  addBackHandler(() => {
    close();
    return true;
  });

/** The state of the app's history entries. Positions count from 1, like `history.length`. */
type Entry = {
  /** Position of the entry by which the member came into the app. */
  first?: number;
  guardId?: number;
};

/**
 * Keeps a spare entry, the guard, at the end of the history. Back then stays within the page, where
 * it is handled like Android's back button.
 */
function guardHistory(): () => void {
  const page = getPageWindow();
  const { history } = page;
  let guard: { id: number; position: number; first: number } | undefined;

  const markAsGuard = (first = history.length - 1) => {
    guard = { id: Math.random(), position: history.length, first };
    history.replaceState({ first, guardId: guard.id } satisfies Entry, '');
  };

  // A page in an inner frame adds entries behind the guard. They outlive the frame, and each would
  // swallow one press of Back.
  const renewGuard = () => {
    if (guard?.position === history.length) return;
    const entry: Entry = history.state ?? {};
    history.replaceState(entry, '');
    history.pushState(null, '');
    markAsGuard(entry.first);
  };

  const handleMove = ({ state }: PopStateEvent) => {
    // Only a new entry has no state: the member has entered an address that ends in "#link=…".
    if (!state) return markAsGuard(guard?.first);
    if (!guard || (state as Entry).guardId === guard.id) return;
    // Not `pushState`: browsers skip all entries of a page that adds one on Back.
    if (requestBack()) return history.forward();
    history.go(guard.first - guard.position);
    guard = undefined;
  };

  renewGuard();
  page.addEventListener('popstate', handleMove);
  window.addEventListener('click', renewGuard, true);
  window.addEventListener('keyup', renewGuard, true);
  return () => {
    page.removeEventListener('popstate', handleMove);
    window.removeEventListener('click', renewGuard, true);
    window.removeEventListener('keyup', renewGuard, true);
  };
}

/**
 * Calls `goBack` at the browser's Back and at Escape, unless a dialog takes them. When it returns
 * false, Back leaves the app. Returns the unsubscribe function.
 */
export function interceptBrowserBack(goBack: () => boolean): () => void {
  const removeHandler = addBackHandler(goBack, { isFallback: true });
  const stopGuarding = guardHistory();
  return () => {
    removeHandler();
    stopGuarding();
  };
}
