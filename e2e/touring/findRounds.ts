import { readdirSync } from 'node:fs';
import { basename, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Round } from './Round.ts';

export type SubjectRound = Round & { subject: string };

/**
 * The rounds in a folder with one file for each subject. `wishes` are subjects, or the start of a
 * stop's name as in `account/login`, which ends its round there. Without any, all rounds.
 */
export async function findRounds(folder: string, wishes: string[]): Promise<SubjectRound[]> {
  const subjects = readdirSync(folder).map((file) => basename(file, '.ts'));
  const found: SubjectRound[] = [];
  for (const wish of wishes.length > 0 ? wishes : subjects) {
    const [subject, start = ''] = wish.split('/');
    if (!subjects.includes(subject))
      throw new Error(`There is no subject "${subject}", only ${subjects.join(', ')}.`);
    const file = pathToFileURL(join(folder, `${subject}.ts`)).href;
    const { rounds }: { rounds: Round[] } = await import(file);

    const names = rounds.flatMap(({ stops }) => stops.map(({ name }) => name));
    const twice = names.find((name, place) => names.indexOf(name) !== place);
    if (twice) throw new Error(`Two stops are named ${subject}/${twice}.`);
    if (!names.some((name) => name.startsWith(start))) throw new Error(`There is no stop ${wish}.`);

    for (const round of rounds) {
      const end = round.stops.findLastIndex(({ name }) => name.startsWith(start)) + 1;
      if (end > 0) found.push({ ...round, subject, stops: round.stops.slice(0, end) });
    }
  }
  return found;
}
