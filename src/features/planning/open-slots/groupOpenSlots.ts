/*
 * Turns the server's list of resources inside out, into activities that hold times that hold
 * resources. All entries are merged first and sorted afterwards, since later entries may still add
 * to any group.
 */
import { byName, compareOrder } from '@/localization/textFunctions';
import type { Described, OpenSlot } from '@/stores/booking/bookingApi';

/** Two clubs may share an activity, so each resource remembers its own. */
type Resource = Described & Pick<OpenSlot, 'vlClub'>;
/**
 * Start and duration together identify a time within its group: 11:00 for 60 minutes and 11:00 for
 * 30 are two slots.
 */
type TimeSlot = { startTime: string; duration: number; resources: Resource[] };
export type ActivityGroup = Described & { timeSlots: TimeSlot[] };

function addOffer(
  group: ActivityGroup,
  { startTime, duration }: OpenSlot['timeSlots'][number],
  resource: Resource,
) {
  const slot = group.timeSlots.find(
    (each) => each.startTime === startTime && each.duration === duration,
  );
  if (slot) slot.resources.push(resource);
  else group.timeSlots.push({ startTime, duration, resources: [resource] });
}

/** The server lists resources. A member chooses an activity, then a time, then a resource. */
export function groupOpenSlots(entries: readonly OpenSlot[]): ActivityGroup[] {
  const groups = new Map<Described['id'], ActivityGroup>();
  for (const { resource, activities, timeSlots, vlClub } of entries) {
    // An entry without a resource or times offers nothing to book, so its activities create no
    // empty group.
    if (!resource || timeSlots.length === 0) continue;
    for (const { id, name, description } of activities) {
      // The first entry with an activity's id supplies the name and description; later ones only
      // add times.
      const group = groups.get(id) ?? { id, name, description, timeSlots: [] };
      groups.set(id, group);
      for (const time of timeSlots) addOffer(group, time, { ...resource, vlClub });
    }
  }
  for (const { timeSlots } of groups.values()) {
    // These sorts work in place on arrays built here, so the entries passed in keep their order.
    timeSlots.sort((one, other) => compareOrder(one.startTime, other.startTime));
    for (const { resources } of timeSlots) resources.sort(byName);
  }
  return [...groups.values()].sort(byName);
}
