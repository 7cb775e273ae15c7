import type { Page } from '@playwright/test';
import type { clubIdOf } from '../../demo/data/clubs.ts';
import type { Faults } from '../../demo/http/faults.ts';

/**
 * A text or an accessibility label, or a part of one, in English. The French tour looks it up in
 * the catalogs.
 */
export type Name = string;

/** A response in the demo club's place. */
type Answer = { status: number; body?: unknown };
/** By method and the start of the path: `'GET booking'`. `null` lets the club respond again. */
export type Answers = Record<string, Answer | null>;

export const answered = (body: unknown): Answer => ({ status: 200, body });
export const refused = (status: number, body: object = {}): Answer => ({
  status,
  body: { statusCode: status, ...body },
});

/** The system's back button. */
export const back = { back: true } as const;

export type Step =
  /** Presses it. */
  | Name
  | typeof back
  /** Opens a link of the app's own scheme: `'workout?workoutId=1'`. */
  | { link: string }
  | { type: string; into: Name }
  /** Scrolls the middle of the screen down by so many points. */
  | { scroll: number }
  /** Moves the phone's clock on. A browser's runs by itself while the stop is waited for. */
  | { waitInMs: number }
  | { answers: Answers }
  | { faults: Partial<Faults> }
  /** Anything else, in a browser only. */
  | ((page: Page) => Promise<unknown>);

export type Stop = {
  /** Names the picture. */
  name: string;
  /** The way from the stop before. */
  go?: Step[];
  /** What proves that the screen is there, with its data. */
  shows: Name | Name[];
  /** Rules of axe-core, `text-overlap` or `text-cut` that do not hold here, each with the reason. */
  except?: Record<string, string>;
};

/** Stops in a row, from one start of the app with a new demo club. */
export type Round = {
  /** The address of the member who is signed in at the start. Without one the login shows. */
  member?: string;
  /** The member's main club. Without one the choice of clubs shows. */
  club?: keyof typeof clubIdOf;
  /** Values that the device holds at the start, by their names in `StorageManager`. */
  stored?: Record<string, unknown>;
  /** On the phone only: the same for its secure store. */
  secured?: Record<string, unknown>;
  /** Names made of the club's own words, where the club sends those in French too. */
  inFrench?: Record<Name, Name>;
  answers?: Answers;
  faults?: Partial<Faults>;
  /** The application id of an edition. */
  edition?: string;
  /** `npm run phone` takes this round too, through the Android app. 'only': the browser does not. */
  onPhone?: boolean | 'only';
  stops: Stop[];
};
