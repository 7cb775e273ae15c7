import { addBackHandler, requestBack } from './backHandlers';
import { getPageWindow } from './pageWindow';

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
