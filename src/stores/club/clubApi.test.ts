/*
 * Runs the class and coach queries against a stubbed fetch to check that names are merged after
 * normalizing.
 */
import { expect, test, vi } from 'vitest';
import { getClasses, getCoach } from './clubApi';

const answers: Record<string, unknown> = {
  'class?club=12,34': [
    { id: 'a', name: 'Yoga' },
    { id: 'b', name: 'yoga ' },
    { id: 'c', name: 'Boxe' },
  ],
  'coach?club=12,34': [
    { id: 'a', name: 'ANAÏS NOËL' },
    { id: 'b', name: 'Hugo' },
    { id: 'c', name: 'Anais Noel' },
  ],
};

// Cuts the address up to and including "api/mobile/", which leaves a key such as
// "class?club=12,34".
vi.stubGlobal('fetch', async (address: string) =>
  Response.json(answers[address.replace(/.*api\/mobile\//, '')]),
);

test('a class or coach that several clubs have is listed once', async () => {
  const clubId = '12,34';
  expect(await getClasses({ clubId })).toEqual([
    { id: 'yoga', name: 'Yoga' },
    { id: 'boxe', name: 'Boxe' },
  ]);
  // Records a and c both normalize to "anais noel", so the first spelling is capitalized and gets
  // "(2)".
  expect(await getCoach({ clubId })).toEqual([
    { id: 'anais noel', name: 'Anaïs Noël (2)' },
    { id: 'hugo', name: 'Hugo' },
  ]);
});
