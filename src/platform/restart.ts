import { reloadAppAsync } from 'expo';

/** Starts the whole app anew. */
export const restartApp = (): void => void reloadAppAsync('A screen could not be drawn');
