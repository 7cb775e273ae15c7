/*
 * Keeps which background is chosen for a shared picture. The choices are rebuilt from the photo at
 * each render, and the selection is only an index into them.
 */
import { useState } from 'react';
import trackPicture from '../../../../../assets/images/Share/background/share_background_1.png';
import contoursPicture from '../../../../../assets/images/Share/background/share_background_2.png';
import streaksPicture from '../../../../../assets/images/Share/background/share_background_3.png';

type Background =
  { type: 'coverImage'; image: string } | { type: 'image'; image: string | number; number: number };

export type ShareBackgrounds = {
  /** The photo, if there is one, then the presets. */
  choices: readonly Background[];
  selected: Background;
  select(index: number): void;
  /** Selects the new photo or, without one, the first preset. */
  setPhoto(path: string | undefined): void;
};

const presets = [
  { type: 'image', image: trackPicture, number: 1 },
  { type: 'image', image: contoursPicture, number: 2 },
  { type: 'image', image: streaksPicture, number: 3 },
] as const;

export function useShareBackgrounds(cover: string | undefined, firstIndex = 0): ShareBackgrounds {
  // Photo and index share one state because the index means something else once a photo joins the
  // list: index 1 is the second preset without a photo, but the first preset with one.
  const [{ photo, index }, setState] = useState({ photo: cover, index: firstIndex });
  const choices: readonly [Background, ...Background[]] = photo
    ? [{ type: 'coverImage', image: photo }, ...presets]
    : presets;
  // An index outside the choices falls back to the first one, which the tuple type guarantees to
  // exist.
  return {
    choices,
    selected: choices[index] ?? choices[0],
    select: (next) => setState({ photo, index: next }),
    setPhoto: (path) => setState({ photo: path, index: 0 }),
  };
}
