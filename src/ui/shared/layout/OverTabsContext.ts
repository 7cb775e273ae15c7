import { createContext } from 'react';

/**
 * Whether the app's tabs lie below a screen. The tab library has a context that tells as much, but
 * it would bring the whole library into the first script.
 */
export const OverTabsContext = createContext(false);
