/*
 * Derives what the screens show of a class, such as its length and color, and opens the class's
 * own screen.
 */
import { openRoute } from '@/app/navigation/openRoute';
import { DateUtils } from '@/localization/DateUtils';
import type { Seance } from '@/stores/seance/seanceApi';

/** How a provider says that a class has no room. */
const defaultRoomName = '(default)';

/**
 * A missing room, an empty name and the provider's default name all give ''.
 */
export const getRoomName = (room: Seance['room']): string =>
  room?.name && room.name !== defaultRoomName ? room.name : '';

/** 0 when a time is missing. */
export const getMinutes = ({ starts, ends }: Pick<Seance, 'starts' | 'ends'>): number =>
  (starts && ends && DateUtils.date(ends).diff(starts, 'minute')) || 0;

/**
 * The color comes without its '#': 'ff8800' turns into '#ff8800'.
 */
export const getSeanceColor = (seance: Seance | undefined): string | undefined =>
  seance?.display?.color ? `#${seance.display.color}` : undefined;

export function openSeance({ id, vlClub, isLive }: Pick<Seance, 'id' | 'vlClub' | 'isLive'>): void {
  // Turns a missing `isLive` into false.
  openRoute('CourseDetailsScreen', { seanceId: id, vlClubId: vlClub?.id, isLive: isLive === true });
}
