import { reloadAppAsync } from 'expo';

/** Restarts the whole app. */
export const restartApp = (): void => void reloadAppAsync('A screen could not be rendered');
