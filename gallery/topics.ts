import { buttons } from './examples/buttons';
import { dialogs } from './examples/dialogs';
import { headers } from './examples/headers';
import { inputs } from './examples/inputs';
import { lists } from './examples/lists';
import { nvlBasics } from './examples/nvl/basics';
import { nvlEditors } from './examples/nvl/editors';
import { nvlTiles } from './examples/nvl/tiles';
import { pictures } from './examples/pictures';
import { smallPieces } from './examples/smallPieces';
import { surfaces } from './examples/surfaces';
import { texts } from './examples/texts';
import type { Topic } from './Topic';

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
  nvlBasics,
  nvlTiles,
  nvlEditors,
];
