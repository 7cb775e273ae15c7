import type { ReactNode } from 'react';
import { buttons } from './examples/buttons';
import { dialogs } from './examples/dialogs';
import { headers } from './examples/headers';
import { inputs } from './examples/inputs';
import { lists } from './examples/lists';
import { pictures } from './examples/pictures';
import { smallPieces } from './examples/smallPieces';
import { surfaces } from './examples/surfaces';
import { texts } from './examples/texts';

/** A component and the states in which it is shown. */
export type Example = {
  name: string;
  /** Each state takes a whole screen, with navigation and dialogs. */
  isScreen?: boolean;
  states: Record<string, () => ReactNode>;
};

export type Topic = { title: string; examples: Example[] };

export const topics: Topic[] = [
  texts,
  buttons,
  inputs,
  surfaces,
  dialogs,
  lists,
  headers,
  pictures,
  smallPieces,
];
