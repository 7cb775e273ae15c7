/*
 * Keeps the theme setting in one module-level store that components read through
 * `useThemeSetting`. The first subscriber starts following the device and reading the stored
 * choice, and the last one to leave stops the following. Each change replaces `setting` and then
 * calls the listeners.
 */
import { useSyncExternalStore } from 'react';
import { initStorageManager, type ThemeMode } from '@/app/StorageManager';
import { followColorScheme, getColorScheme } from '@/platform/colorScheme';
import type { ResolvedMode } from './shadeColor';

export type { ThemeMode };

/** What the member chose, and what the device shows. Both kits' themes follow it. */
type ThemeSetting = { selectedTheme: ThemeMode; deviceScheme: ResolvedMode };

let setting: ThemeSetting = { selectedTheme: 'system', deviceScheme: getColorScheme() };
/**
 * Marks the read that may still take effect. A newer read replaces it and a choice by the member
 * clears it, so a late result is dropped.
 */
let storedSetting: Promise<unknown> | undefined;
let stopFollowing: (() => void) | undefined;
const listeners = new Set<() => void>();

function change(part: Partial<ThemeSetting>): void {
  setting = { ...setting, ...part };
  // Loops over a copy, so listeners may come and go while they are being called.
  for (const listener of [...listeners]) listener();
}

/** Takes over what the device kept, unless the member has chosen again in the meantime. */
export async function restoreThemeMode(): Promise<void> {
  const reading = initStorageManager().getSelectedTheme();
  storedSetting = reading;
  const selectedTheme = await reading;
  // Undefined leaves the setting as it is, whereas null counts as "system".
  const isRead = selectedTheme !== undefined;
  if (isRead && storedSetting === reading) change({ selectedTheme: selectedTheme ?? 'system' });
}

function subscribe(listener: () => void): () => void {
  if (listeners.size === 0) {
    const followDevice = () => change({ deviceScheme: getColorScheme() });
    stopFollowing = followColorScheme(followDevice);
    // The device may have changed while nobody was listening.
    followDevice();
    void restoreThemeMode();
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (listeners.size === 0) stopFollowing?.();
  };
}

export function setThemeMode(selectedTheme: ThemeMode): Promise<void> {
  // Must be cleared before the choice is saved, or a read still under way could put the old choice
  // back.
  storedSetting = undefined;
  change({ selectedTheme });
  return initStorageManager().setSelectedTheme(selectedTheme);
}

/** Whatever else may have been stored counts as "system". */
export const resolveMode = ({ selectedTheme, deviceScheme }: ThemeSetting): ResolvedMode =>
  selectedTheme === 'light' || selectedTheme === 'dark' ? selectedTheme : deviceScheme;

/**
 * Hands out the same object until something changes, as `useSyncExternalStore` compares snapshots
 * by identity and would otherwise render without end.
 */
const getSetting = () => setting;
export const useThemeSetting = (): ThemeSetting =>
  useSyncExternalStore(subscribe, getSetting, getSetting);
