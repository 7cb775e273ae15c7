import type { RoundClub } from '../e2e/touring/openClub.ts';
import type { Round, Step } from '../e2e/touring/Round.ts';
import { createPerson } from './person.ts';
import type { Phone } from './startPhone.ts';

const startInMs = 3000;

/** Takes a round of the tour on the phone. `onStop` is called where there is something to see. */
export async function walkRound(
  round: Round,
  phone: Phone,
  club: RoundClub,
  onStop: (name: string) => Promise<void>,
): Promise<void> {
  const person = createPerson(phone);

  const take = (step: Step) => {
    if (typeof step === 'function') throw new Error('A step of its own needs a browser.');
    if (typeof step === 'string') return person.press(step);
    if ('back' in step) return person.goBack();
    if ('answers' in step) return Object.assign(club.answers, step.answers);
    if ('faults' in step) return Object.assign(club.faults, step.faults);
    if ('link' in step) return person.openLink(`com.vireloft://${step.link}`);
    if ('waitInMs' in step) return person.wait(step.waitInMs);
    if ('scroll' in step) return person.scroll(step.scroll);
    return person.type(step.into, step.type);
  };

  for (const [place, { name, go = [], shows }] of round.stops.entries()) {
    try {
      if (place === 0) await person.wait(startInMs);
      for (const step of go) await take(step);
      for (const text of [shows].flat()) await person.see(text);
      await person.checkWebPage();
    } catch (error) {
      throw new Error(`${name}: ${error instanceof Error ? error.message : error}`);
    }
    await onStop(name);
  }
}
