import { createContext } from 'react';

/**
 * How high the app's tabs stand below a screen, 0 where there are none. The tab library has a
 * context that tells as much, but it would bring the whole library into the first script.
 */
export const TabBarHeightContext = createContext(0);

/** Whether a screen's content reaches under the system's bar, and has to keep clear by itself. */
export const IsUnderSystemBarContext = createContext(false);
