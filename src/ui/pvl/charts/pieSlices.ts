type Disc = { cx: number; cy: number; r: number };

/**
 * The outlines of the slices, from the right of the disc on and counter-clockwise. A slice without
 * a share has none, and the one that holds everything is the disc itself.
 */
export function pieSlices(values: number[], disc: Disc): (string | 'disc' | undefined)[] {
  const { cx, cy, r } = disc;
  const shares = values.map((value) => Math.max(value, 0) || 0);
  const total = shares.reduce((sum, share) => sum + share, 0);
  const point = (turn: number) => {
    const angle = 2 * Math.PI * turn;
    return `${cx + r * Math.cos(angle)} ${cy - r * Math.sin(angle)}`;
  };
  let start = 0;
  return shares.map((value) => {
    if (value === 0) return undefined;
    const share = value / total;
    if (share === 1) return 'disc';
    const from = start;
    start += share;
    return `M ${cx} ${cy} L ${point(from)} A ${r} ${r} 0 ${share > 0.5 ? 1 : 0} 0 ${point(start)} Z`;
  });
}
