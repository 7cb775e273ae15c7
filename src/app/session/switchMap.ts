import { createSharedValue } from '@/app/events/createSharedValue';
import { initStorageManager } from '@/app/storage/StorageManager';

/** Named values that outlive a run of the app. There are none before the first load. */
const switchMap = createSharedValue<Record<string, unknown>>({});

export async function initSwitchMap(): Promise<void> {
  switchMap.set(await initStorageManager().getSwitchMap());
}

const getSwitchMap = (name: string): unknown => switchMap.get()[name];

function setSwitchMap(name: string, value: unknown): Promise<void> {
  switchMap.set({ ...switchMap.get(), [name]: value });
  return initStorageManager().setSwitchMapKey(name, value);
}

export function useContextSwitchMap() {
  switchMap.useValue();
  return { initSwitchMap, getSwitchMap, setSwitchMap };
}
