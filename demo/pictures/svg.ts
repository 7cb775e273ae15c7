// Shapes and gradients only: Android's SVG decoder knows no filters and no style sheets.

export const svg = (width: number, height: number, content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Mixes a share, from 0 to 1, of another colour into a colour. Both are "#rrggbb". */
export function mix(color: string, other: string, share: number): string {
  const channels = [1, 3, 5].map((place) => {
    const [from, to] = [color, other].map((hex) =>
      Number.parseInt(hex.slice(place, place + 2), 16),
    );
    return Math.round(from + (to - from) * share)
      .toString(16)
      .padStart(2, '0');
  });
  return `#${channels.join('')}`;
}

/** From the top to the bottom, or from the left to the right. */
export const gradient = (id: string, from: string, to: string, isAcross = false): string =>
  `<linearGradient id="${id}" x2="${isAcross ? 1 : 0}" y2="${isAcross ? 0 : 1}"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

export const rect = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  radius = 0,
): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const ellipse = (
  x: number,
  y: number,
  radiusX: number,
  radiusY: number,
  fill: string,
): string => `<ellipse cx="${x}" cy="${y}" rx="${radiusX}" ry="${radiusY}" fill="${fill}"/>`;

export const circle = (x: number, y: number, radius: number, fill: string): string =>
  ellipse(x, y, radius, radius, fill);

export const shape = (path: string, fill: string): string => `<path d="${path}" fill="${fill}"/>`;

export const stroke = (path: string, width: number, color: string): string =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const group = (transform: string, content: string): string =>
  `<g transform="${transform}">${content}</g>`;

export const faded = (opacity: number, content: string): string =>
  `<g opacity="${opacity}">${content}</g>`;
