import { useSyncExternalStore } from 'react';
import { initStorageManager } from '@/app/storage/StorageManager';

type SwitchMap = Record<string, unknown>;

/** Named values that outlive a run of the app. There are none before the first load. */
let switchMap: SwitchMap | null = null;
const listeners = new Set<() => void>();

function change(next: SwitchMap): void {
  switchMap = next;
  for (const listener of [...listeners]) listener();
}

export async function initSwitchMap(): Promise<void> {
  change(await initStorageManager().getSwitchMap());
}

const getSwitchMap = (name: string): unknown => switchMap?.[name];

function setSwitchMap(name: string, value: unknown): Promise<void> {
  change({ ...switchMap, [name]: value });
  return initStorageManager().setSwitchMapKey(name, value);
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const readSwitchMap = () => switchMap;

export function useContextSwitchMap() {
  useSyncExternalStore(subscribe, readSwitchMap, readSwitchMap);
  return { initSwitchMap, getSwitchMap, setSwitchMap };
}
