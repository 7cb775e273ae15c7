import normalizeColor from '@react-native/normalize-colors';

/** Red, green, blue and alpha, each from 0 to 255. */
type Channels = [red: number, green: number, blue: number, alpha: number];
/** Hue in degrees below 360, saturation and value from 0 to 1. */
type Hsv = [hue: number, saturation: number, value: number];

const clamp = (value: number, low: number, high: number) => Math.min(Math.max(value, low), high);

/** An unreadable text counts as black that nobody sees. */
function _parseColor(color: string): Channels {
  const rgba = normalizeColor(color) ?? 0;
  return [(rgba >>> 24) & 255, (rgba >>> 16) & 255, (rgba >>> 8) & 255, rgba & 255];
}

const _convertToBase16 = (channel: number): string =>
  Math.round(clamp(channel, 0, 255))
    .toString(16)
    .padStart(2, '0');

const _rgbToHex = (red: number, green: number, blue: number): string =>
  `#${_convertToBase16(red)}${_convertToBase16(green)}${_convertToBase16(blue)}`;

function _rgbToHsv(color: string): Hsv {
  const [red, green, blue] = _parseColor(color).map((channel) => channel / 255) as Channels;
  const max = Math.max(red, green, blue);
  const delta = max - Math.min(red, green, blue);
  const saturation = max === 0 ? 0 : delta / max;
  if (delta === 0) return [0, saturation, max];
  if (max === red) return [(((green - blue) / delta + 6) % 6) * 60, saturation, max];
  if (max === green) return [((blue - red) / delta + 2) * 60, saturation, max];
  return [((red - green) / delta + 4) * 60, saturation, max];
}

function _hsvToRgb(hsv: Hsv): [number, number, number] {
  const hue = clamp(hsv[0], 0, 360) / 60;
  const value = clamp(hsv[2], 0, 1);
  const chroma = value * clamp(hsv[1], 0, 1);
  const middle = chroma * (1 - Math.abs((hue % 2) - 1));
  const sectors: [number, number, number][] = [
    [chroma, middle, 0],
    [middle, chroma, 0],
    [0, chroma, middle],
    [0, middle, chroma],
    [middle, 0, chroma],
    [chroma, 0, middle],
  ];
  const [red, green, blue] = sectors[Math.floor(hue) % 6];
  const toChannel = (part: number) => (part + value - chroma) * 255;
  return [toChannel(red), toChannel(green), toChannel(blue)];
}

const _parseHsv = (hsv: Hsv): string => _rgbToHex(..._hsvToRgb(hsv));

/** How bright the eye takes a colour for, from 0 to 255. */
export function luminanceThreshold(color: string): number {
  const [red, green, blue] = _parseColor(color);
  return (299 * red + 587 * green + 114 * blue) / 1000;
}

/** The text colour that reads on `color`. */
export const luminance = (
  color: string,
  dark = '#000000',
  light = '#ffffff',
  threshold = 200,
): string => (luminanceThreshold(color) >= threshold ? dark : light);

export function altColor(color: string, amount = 0.2, lighter = false): string {
  const [hue, saturation, value] = _rgbToHsv(color);
  return _parseHsv([hue, saturation, lighter ? value + amount : value - amount]);
}

/** Lightens a colour darker than `threshold` and darkens any other, so that the change shows. */
export function colorAlterLightness(color: string, amount: number, threshold: number): string {
  const [hue, saturation, value] = _rgbToHsv(color);
  return _parseHsv([hue, saturation, value < threshold ? value + amount : value - amount]);
}

/** Mixes two colours. `weight` is the share of the first. */
export function colorMerge(colorA: string, colorB: string, weight = 0.5): string {
  const a = _parseColor(colorA);
  const b = _parseColor(colorB);
  const mix = (place: 0 | 1 | 2) => a[place] * weight + b[place] * (1 - weight);
  return _rgbToHex(mix(0), mix(1), mix(2));
}

export function addAlpha(color: string, opacity: number): string {
  const [red, green, blue] = _parseColor(color);
  return _rgbToHex(red, green, blue) + _convertToBase16(opacity * 255);
}

/** Raises a component and steps back when that would bring it past `top`. */
function _capHsvComponent(component: number, add: number, top: number, back: number): number {
  const raised = component + add;
  return raised > top ? raised - back : raised;
}

/** Keeps the contrasting colour of a very dark one visible. */
const _interpolateHsv = (value: number): number =>
  ((clamp(value, 0.15, 1) - 0.15) / 0.85) * 0.8 + 0.2;

/** Five colours that go together, the given one first. */
export function composeColors(color: string): string[] {
  const [hue, saturation, value] = _rgbToHsv(color);
  const softSaturation = _capHsvComponent(saturation, 0.1, 1, 0.2);
  const softValue = _capHsvComponent(value, 0.2, 1, 0.4);
  const composed: Hsv[] = [
    [hue, saturation, value],
    [(hue + 33) % 360, softSaturation, softValue],
    [
      (hue + 33) % 360,
      _capHsvComponent(saturation, 0.4, 0.9, 0.8),
      _capHsvComponent(value, 0.4, 1, 0.8),
    ],
    [(hue + 200) % 360, _capHsvComponent(saturation, 0.24, 0.6, 0.5), _interpolateHsv(value)],
    [(hue + 185) % 360, softSaturation, softValue],
  ];
  return composed.map(_parseHsv);
}

export const isBlack = (color: string): boolean => ['#000', '#000000', 'black'].includes(color);

export const isColor = (value: unknown): value is string =>
  typeof value === 'string' && /^#([0-9a-f]{3}|[0-9a-f]{6})$/i.test(value);

export function isGrey(color: string): boolean {
  const channels = _parseColor(color).slice(0, 3);
  return Math.max(...channels) - Math.min(...channels) < 24;
}
