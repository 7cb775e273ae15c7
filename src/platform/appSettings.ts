import { openSettings } from 'expo-linking';

export const canOpenAppSettings: boolean = true;

/** Opens the app's page of the system settings, where a refused permission can be granted. */
export const openAppSettings = (): Promise<void> => openSettings();
