import { addBackHandler } from './backHandlers';

/** Calls `close` at the browser's Back and at Escape. Returns the unsubscribe function. */
export const takeCloseRequests = (close: () => void): (() => void) =>
  addBackHandler(() => {
    close();
    return true;
  });
