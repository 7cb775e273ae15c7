import type { Club } from '../data/clubs.ts';
import type { Athlete, World } from '../world.ts';

/**
 * State that is made when it is first read, once in each world. Returns its reader, which other
 * subjects may import.
 */
export function perWorld<State>(make: (world: World) => State): (world: World) => State {
  const states = new WeakMap<World, State>();
  return (world) => {
    if (!states.has(world)) states.set(world, make(world));
    return states.get(world) as State;
  };
}

function perKey<Owners extends unknown[], State>(
  keyOf: (...owners: Owners) => string,
  make: (world: World, ...owners: Owners) => State,
) {
  const statesOf = perWorld(() => new Map<string, State>());
  return (world: World, ...owners: Owners): State => {
    const states = statesOf(world);
    const key = keyOf(...owners);
    if (!states.has(key)) states.set(key, make(world, ...owners));
    return states.get(key) as State;
  };
}

export const perClub = <State>(make: (world: World, club: Club) => State) =>
  perKey((club: Club) => club.record.id, make);

export const perMember = <State>(make: (world: World, athlete: Athlete) => State) =>
  perKey((athlete: Athlete) => athlete.id, make);

/** State of one member in one club. */
export const perClient = <State>(make: (world: World, athlete: Athlete, club: Club) => State) =>
  perKey((athlete: Athlete, club: Club) => `${athlete.id} ${club.record.id}`, make);
