// Every picture of the demo club is drawn here, so none has to be shipped or licensed.

const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Mixes a colour with white (1) or black (-1). */
function shade(color: string, amount: number): string {
  const target = amount > 0 ? 255 : 0;
  const mixed = [1, 3, 5].map((place) => {
    const part = Number.parseInt(color.slice(place, place + 2), 16);
    return Math.round(part + (target - part) * Math.abs(amount));
  });
  return `#${mixed.map((part) => part.toString(16).padStart(2, '0')).join('')}`;
}

const gradient = (from: string, to: string) =>
  `<defs><linearGradient id="g" x1="0" y1="0" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>`;

/** One sign a club, on a field of 96 by 96, in the directory's order. */
const signs = [
  'M32 70c-8-12 8-18 0-32M48 70c-8-14 8-26 0-42M64 70c-8-12 8-18 0-32', // steam
  'M24 70V46a12 12 0 0 1 24 0v24M48 70V46a12 12 0 0 1 24 0v24M20 28h56', // arcade
  'M20 40c9-10 18-10 28 0s19 10 28 0M20 60c9-10 18-10 28 0s19 10 28 0', // waves
  'M60 24a26 26 0 1 0 0 48 30 30 0 0 1 0-48z', // moon
  'M48 74V42M48 58C30 58 24 44 26 28c16 0 24 12 22 30M48 50c14 0 22-10 20-24-10 0-18 6-20 14', // leaf
  'M46 22v40H24zM54 34v28h16zM20 70h56', // sail
  'M48 20l20 52-20-12-20 12z', // needle to the north
  'M18 66h60M24 66a24 24 0 0 1 48 0M48 42v24M36 46v20M60 46v20', // bridge
  'M48 52v22M40 48a8 8 0 1 1 16 0M32 56a18 18 0 1 1 32 0M24 62a28 28 0 1 1 48 0', // aerial
  'M16 70l22-40 14 24 8-12 20 28z', // peaks
];

const sign = (place: number, width: number) =>
  `<path d="${signs[place % signs.length]}" fill="none" stroke="#fff" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const drawClubIcon = (color: string, place: number): string =>
  svg(
    96,
    96,
    `${gradient(shade(color, 0.18), shade(color, -0.25))}<rect width="96" height="96" fill="url(#g)"/>${sign(place, 6)}`,
  );

/** Layers of hills or waves under a low sun. */
function landscape(color: string, seed: number, width: number, height: number): string {
  const layers = [0.3, 0.1, -0.15, -0.4].map((tone, layer) => {
    const top = height * (0.42 + layer * 0.14);
    const swing = height * (0.16 - layer * 0.02) * ((seed >> layer) % 2 ? 1 : -1);
    const middle = width * (0.35 + ((seed >> (layer * 3)) % 7) / 20);
    const path = `M0 ${top}C${middle * 0.3} ${top - swing} ${middle * 0.7} ${top - swing} ${middle} ${top}S${(middle + width) / 2} ${top + swing} ${width} ${top}V${height}H0z`;
    return `<path d="${path}" fill="${shade(color, tone)}"/>`;
  });
  const sun = `<circle cx="${width * (0.2 + (seed % 60) / 100)}" cy="${height * 0.3}" r="${height * 0.13}" fill="#fff" fill-opacity=".85"/>`;
  const sky = `${gradient(shade(color, 0.85), shade(color, 0.45))}<rect width="${width}" height="${height}" fill="url(#g)"/>`;
  return sky + sun + layers.join('');
}

export const drawClubBanner = (color: string, place: number): string =>
  svg(
    960,
    640,
    `${landscape(color, place * 37 + 11, 960, 640)}<g transform="translate(620 300) scale(3)" opacity=".9">${sign(place, 4)}</g>`,
  );

const sceneColors = ['#c2410c', '#0f766e', '#1d4ed8', '#7c3aed', '#15803d', '#be123c', '#a16207'];

/** A picture for anything with a name: the same name always gives the same one. */
export function drawScene(name: string): string {
  const seed = Array.from(name).reduce(
    (sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 65_521,
    7,
  );
  return svg(
    960,
    540,
    landscape(sceneColors[seed % sceneColors.length] ?? '#475569', seed, 960, 540),
  );
}
