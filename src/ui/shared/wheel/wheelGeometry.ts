export const rowHeight = 40;
export const frameHeight = 220;

/** How far beyond the frame's edge a row is still fading out. */
const fadingReach = 56;

/** Centres row i at an offset of 40 × i, so a half row goes to the next one. */
export function rowAt(offset: number): number {
  'worklet';
  return Math.floor(offset / rowHeight + 0.5);
}

/** Turns a row away like the outside of a drum, the further it lies from the frame's centre. */
export function rowStyle(offset: number, index: number, halfHeight: number) {
  'worklet';
  const place = (offset - rowHeight * index) / (halfHeight + fadingReach);
  const distance = Math.abs(place);
  // Rows near the centre stay almost flat, the curve steepens towards the edge.
  const turn = distance < 1 ? 1 - Math.sqrt(1 - distance * distance) : distance;
  const away = Math.min(turn, 1);
  const side = Math.sign(place);
  // Turned further than half away, a row would lie behind its neighbour and show through it.
  const opacity = Math.max(0, Math.min(1 - away, 4 * (0.5 - away)));
  return {
    opacity,
    transform: [
      { perspective: 80 + 20 * turn },
      { translateY: 80 * away * side },
      { rotateX: `${90 * away * side}deg` },
      { scale: 1 - 0.8 * away },
    ],
  };
}
