/*
 * Gives each member one journal of reports, runs and loose sets, put together from a history per
 * club. The routes push new reports into that journal and change the ones in it, so a later lookup
 * has to hand back the same object and not a fresh copy.
 */
import { refuse } from '../../../http/refusal.ts';
import { perMember } from '../../../kit/state.ts';
import { type Athlete, clubsOf, type World } from '../../../world.ts';
import { historyClubsOf } from '../historyClubs.ts';
import { type Journal, writeHistory, writeLongHistory, writeWorkoutInProgress } from './history.ts';
import type { Report } from './report.ts';

const benchmarkMember = 'ben@club.test';
const memberAtTraining = 'max@club.test';

export const journalOf = perMember((world, athlete): Journal => {
  const [firstClub] = clubsOf(world, athlete.id);
  if (firstClub && athlete.email === memberAtTraining) {
    return {
      reports: [writeWorkoutInProgress(world, athlete, firstClub)],
      runs: [],
      looseSets: [],
    };
  }
  const journals = historyClubsOf(world, athlete).map((club) => writeHistory(world, athlete, club));
  // Without a large club even the benchmark member gets the joined reports. Runs and loose sets
  // come from the joined journals in both cases.
  const largeClub = clubsOf(world, athlete.id).find(({ size }) => size === 'large');
  return {
    reports:
      largeClub && athlete.email === benchmarkMember
        ? writeLongHistory(world, athlete, largeClub)
        : journals.flatMap(({ reports }) => reports),
    runs: journals.flatMap(({ runs }) => runs),
    looseSets: journals.flatMap(({ looseSets }) => looseSets),
  };
});

/** Returns one of the member's reports, or refuses with 404. */
export const requireReport = (world: World, athlete: Athlete, id: string): Report =>
  journalOf(world, athlete).reports.find((report) => report.id === id) ??
  refuse(404, { resource: { type: 'WorkoutReport' } });
