const Observer = globalThis.ResizeObserver;

class ShownResizeObserver extends Observer {
  constructor(callback: ResizeObserverCallback) {
    super((entries, observer) => {
      const shown = entries.filter(({ target }) => target.getClientRects().length > 0);
      if (shown.length > 0) callback(shown, observer);
    });
  }
}

/**
 * A browser reports that every view of a covered screen has shrunk to nothing. A list would lay out
 * its rows by that, and be back at its top when the member returns.
 */
export function keepCoveredLayout(): void {
  globalThis.ResizeObserver = ShownResizeObserver;
}
