import { createSharedValue } from '@/app/events';
import { initStorageManager } from '@/app/StorageManager';
import { getSession } from '@/app/session';
import { isRecord } from '@/app/validation';

const storage = initStorageManager();

/** The active filters of the planning. Names are in their normalized form. */
export type PlanningFilterSetting = {
  favoriteClass?: boolean;
  class?: readonly string[];
  room?: readonly string[];
  /** Absent until the stored filters have been read. */
  club?: readonly string[];
  coach?: readonly string[];
  bookingEnable?: boolean;
  pastClass?: boolean;
};

export const limitClubSelection = 10;

const hasClubList = (entry: unknown): entry is PlanningFilterSetting & { club: string[] } =>
  isRecord(entry) && Array.isArray(entry.club);

/** The planning filters of one member for each main club, kept on the device. */
export function createPlanningSettings(athleteId: string | null) {
  const settings = createSharedValue<Record<string, unknown> | null>(null);
  let firstRead: Promise<void> | undefined;

  const isCurrent = (clubId: string) =>
    getSession().athleteId === athleteId && getSession().mainClubId === clubId;

  /** Null until the stored filters have been read. */
  function get(clubId: string): PlanningFilterSetting | null {
    const entry = settings.get()?.[clubId];
    return hasClubList(entry) ? entry : null;
  }

  /** Does nothing for a former member or club, nor before the stored filters are known. */
  async function set(clubId: string, setting: PlanningFilterSetting): Promise<void> {
    const held = settings.get();
    if (!held || !isCurrent(clubId)) return;
    const next = { ...held, [clubId]: setting };
    settings.set(next);
    await storage.setCalendarFilterSetting(next);
  }

  async function read(): Promise<void> {
    const stored = await storage.getCalendarFilterSetting();
    const entries = Object.entries(isRecord(stored) ? stored : {}).map(([clubId, entry]) => [
      clubId,
      hasClubList(entry) ? { ...entry, club: entry.club.slice(0, limitClubSelection) } : entry,
    ]);
    settings.set(Object.fromEntries(entries));
  }

  /** Gives a main club its stored filters, or else the default ones. */
  async function open(clubId: string): Promise<void> {
    firstRead ??= read();
    await firstRead;
    await set(clubId, get(clubId) ?? { club: [clubId] });
  }

  return { get, set, open, subscribe: settings.subscribe };
}
