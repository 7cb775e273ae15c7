/*
 * Turns the renderer's current views into one HTML page and has Chromium take a screenshot of it.
 * The paint function answers the page's requests itself, so the HTML is drawn at the moment
 * Chromium asks for the home address. drawPage walks the tree and places each view by its box,
 * drawContent fills in what a native component would show, and drawSvg with drawShape handles
 * vector drawings. Style props pass through toCss, which selects them by name.
 */
import { globSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser } from '@playwright/test';
import type { Phone } from './startPhone.ts';
import { fontFiles, getTextScale } from './text.ts';
import type { Box, View, ViewProps } from './View.ts';

const root = join(import.meta.dirname, '..');
/**
 * No server answers here: the route handler in paint does, and it strips this prefix to get the
 * name of a font or a picture.
 */
const home = 'http://phone/';

/** The build names a picture after its path. */
const pictures = new Map(
  globSync('assets/images/**/*.*', { cwd: root }).map((path) => [
    path
      .toLowerCase()
      .replace(/[\\/]/g, '_')
      .replace(/\.\w+$|\W/g, ''),
    join(root, path),
  ]),
);

/** Android's red, green and blue follow the opacity. */
const toColour = (value: unknown) => {
  // SVG reads this as no paint; as a CSS colour it is invalid, so the browser drops the
  // declaration.
  if (typeof value !== 'number') return 'none';
  // CSS puts the opacity last, so the top byte moves to the bottom: 0x80FF0000 becomes #ff000080.
  // The final >>> 0 undoes the sign that | can give, and the padding keeps leading zeros.
  return `#${(((value << 8) | (value >>> 24)) >>> 0).toString(16).padStart(8, '0')}`;
};

/**
 * Single sides and corners match too, such as borderTopWidth. borderStyle does not, so the solid
 * border that the page sets on i applies.
 */
const frameStyle = /^(backgroundColor|border\w*(Width|Color|Radius))$/;
const textStyle =
  /^(color|font(Family|Size)|l(etterSpacing|ineHeight)|text(Align|Deco\w+|Transform))$/;

/**
 * Numbers become pixels times the scale, strings pass unchanged and null is left out. With a scale
 * of 1.5, a fontSize of 14 gives font-size:21px.
 */
function toCss(props: ViewProps, names: RegExp, scale = 1): string {
  const rules = Object.entries(props).filter(([name, value]) => names.test(name) && value !== null);
  // What holds for all sides comes before what holds for one.
  rules.sort(([one], [other]) => one.length - other.length);
  const lines = rules.map(([name, value]) => {
    const size = typeof value === 'number' ? `${value * scale}px` : value;
    const css = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    return `${css}:${/color$/i.test(name) ? toColour(value) : size}`;
  });
  return lines.join(';');
}

/**
 * An array such as [10, '50%', 0] becomes 10px 50% 0px; without an origin the view turns about its
 * centre.
 */
const toOrigin = (origin: unknown): string =>
  Array.isArray(origin)
    ? origin.map((part) => (typeof part === 'number' ? `${part}px` : part)).join(' ')
    : String(origin ?? 'center');

/**
 * A node with a text prop is a leaf; others become spans, nested as the views are. The ampersand
 * is escaped first, or the one in each new &lt; would be escaped again.
 */
const drawText = ({ props, children }: View, scale: number): string =>
  props.text === undefined
    ? `<span style="${toCss(props, textStyle, scale)}">${children.map((child) => drawText(child, scale)).join('')}</span>`
    : props.text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

function drawGradient({ colors, startPoint, endPoint }: ViewProps): string {
  const [fromX = 0, fromY = 0] = (startPoint ?? [0, 0]) as number[];
  const [toX = 0, toY = 0] = (endPoint ?? [0, 1]) as number[];
  // CSS angles start at the top and turn clockwise while y grows downwards, hence fromY - toY. The
  // default points give atan2(0, -1), which is π, so the gradient runs from top to bottom.
  const angle = Math.atan2(toX - fromX, fromY - toY);
  return `linear-gradient(${angle}rad,${(colors as number[]).map(toColour)})`;
}

/**
 * Chooses by the native name what goes inside a view's frame. An unknown name gives an empty
 * string, and drawPage still draws that view's children.
 */
function drawContent(view: View, { padding }: Box, textSize: number): string {
  const { name, props } = view;
  const inset = padding.map((size) => `${size}px`).join(' ');
  if (name === 'RCTText') {
    const scale = getTextScale(props, textSize);
    // The props come second, so 14 holds only for a text without a fontSize of its own.
    const css = toCss({ fontSize: 14, ...props }, textStyle, scale);
    // The word clamp in the style is also what the page's p[style*=clamp] rule looks for to hide
    // the surplus lines.
    const clamp = props.numberOfLines ? `-webkit-line-clamp:${props.numberOfLines}` : '';
    return `<p style="inset:${inset};${css};${clamp}">${drawText(view, scale)}</p>`;
  }
  if (name === 'AndroidTextInput') {
    // An empty text counts as none, so colour and words both fall back to the placeholder's.
    const color = props.text ? props.color : props.placeholderTextColor;
    const text = props.text || String(props.placeholder ?? '');
    const css = toCss({ ...props, color }, textStyle, textSize);
    // Only entered text is masked; the placeholder of a password field stays readable.
    const shown = props.secureTextEntry && props.text ? '•'.repeat(text.length) : text;
    return `<p style="inset:${inset};${css};align-content:center">${shown}</p>`;
  }
  if (name.endsWith('ExpoImage') || name === 'RCTImageView') {
    // Expects at least one source and draws the first. Chromium then requests its uri, which the
    // route handler in paint answers.
    const [{ uri }] = props.source as [{ uri: string }];
    return `<img src="${uri}" style="object-fit:${props.contentFit ?? props.resizeMode}">`;
  }
  if (name.endsWith('ExpoLinearGradient'))
    return `<i style="background:${drawGradient(props)}"></i>`;
  if (name.startsWith('RNSVGSvgView')) return drawSvg(view);
  if (/ActivityIndicator|ProgressBar/.test(name))
    return `<i style="border:3px dotted ${toColour(props.color)};border-radius:50%"></i>`;
  return '';
}

function drawPage({ renderer, device }: Phone): string {
  // Boxes hold screen positions while CSS counts from the enclosing element, so a child at x 30 in
  // a parent at x 20 gets left:10px.
  const draw = (view: View, parent: { x: number; y: number }): string => {
    const { props, name, children } = view;
    const box = renderer.getBox(view);
    if (props.display === 'none') return '';
    // Where a view has been moved to is part of its place.
    const turns = (props.transform ?? []).flatMap(Object.entries);
    // Only names that begin with sc or ro pass, so of a translateX and a scale of 2 just scale(2)
    // remains.
    const transform = turns.map(([turn, by]) => (/^(sc|ro)/.test(turn) ? `${turn}(${by})` : ''));
    // The radius is repeated on the div so that hidden overflow clips the children along the round
    // corners. A scroll view clips whatever its props say.
    const css = `left:${box.x - parent.x}px;top:${box.y - parent.y}px;width:${box.width}px;
      height:${box.height}px;opacity:${props.opacity ?? 1};z-index:${props.zIndex ?? 0};
      transform:${transform.join(' ') || 'none'};${toCss(props, /Radius$/)};
      transform-origin:${toOrigin(props.transformOrigin)};overflow:${name === 'RCTScrollView' ? 'hidden' : props.overflow}`;
    // Texts and drawings render their children in drawContent, so drawing them here as well would
    // double them.
    const isWhole = name === 'RCTText' || name.startsWith('RNSVG');
    // The frame is an element of its own because a border on the div would shift the absolutely
    // placed children inwards.
    return `<div style="${css}"><i style="${toCss(props, frameStyle)}"></i>
      ${drawContent(view, box, device.textSize)}
      ${isWhole ? '' : children.map((child) => draw(child, box)).join('')}</div>`;
  };
  // Each family name doubles as a relative address, which paint looks up in fontFiles.
  const fonts = [...fontFiles.keys()].map(
    (family) => `@font-face { font-family: ${family}; src: url(${family}) }`,
  );
  const views = renderer.getViews().map((view) => draw(view, { x: 0, y: 0 }));
  // The isolation gives every element its own stacking context, so a z-index orders siblings and
  // cannot lift a child out of its parent.
  return `<!doctype html><meta charset="utf-8"><style>
    ${fonts.join('')}
    body { margin: 0; overflow: hidden; font-family: Inter-Regular; font-kerning: none }
    div, i, p { position: absolute; box-sizing: border-box; margin: 0; isolation: isolate }
    i { inset: 0; border: 0 solid }
    /* A pixel more, for Chromium sets some texts a little wider. */
    p { white-space: pre-wrap; overflow-wrap: anywhere; margin-right: -1px }
    p[style*=clamp] { display: -webkit-box; -webkit-box-orient: vertical; overflow: hidden }
    img, svg { display: block; width: 100%; height: 100% }
  </style>${views.join('')}`;
}

/** Paints the phone's screen with Chromium. */
export async function paint(browser: Browser, phone: Phone): Promise<Buffer> {
  const { width, height } = phone.device;
  const page = await browser.newPage({ viewport: { width, height } });
  // This has to be in place before goto, as the home address exists only through this handler.
  await page.route('**', async (route) => {
    const url = route.request().url();
    const name = url.replace(home, '');
    const path = fontFiles.get(name) ?? pictures.get(name);
    if (path) return route.fulfill({ path });
    if (!name) return route.fulfill({ body: drawPage(phone), contentType: 'text/html' });
    // Other addresses go through the phone's own fetch. A rejection aborts that one request and
    // does not end the painting.
    const answer = await phone.fetch(new Request(url)).catch(() => undefined);
    if (!answer) return route.abort();
    const contentType = answer.headers.get('Content-Type') ?? '';
    return route.fulfill({ body: Buffer.from(await answer.arrayBuffer()), contentType });
  });
  // By default goto resolves at the load event, so the page's pictures have loaded or failed
  // before the screenshot.
  await page.goto(home);
  const png = await page.screenshot();
  await page.close();
  return png;
}

type Brush = { payload?: number; brushRef?: string } | null | undefined;
type Font = { fontFamily?: string; fontSize?: number; textAnchor?: string };

/**
 * A native name without an entry here is not drawn, and neither are its children.
 */
const tagOf: Record<string, string | undefined> = {
  RNSVGGroup: 'g',
  RNSVGDefs: 'defs',
  RNSVGPath: 'path',
  RNSVGRect: 'rect',
  RNSVGCircle: 'circle',
  RNSVGEllipse: 'ellipse',
  RNSVGLine: 'line',
  RNSVGText: 'text',
  RNSVGTSpan: 'tspan',
  RNSVGClipPath: 'clipPath',
  RNSVGLinearGradient: 'linearGradient',
};
/**
 * These props keep their names as attributes: d, x, y, x1 to y2, cx, cy, rx, ry, r, width, height
 * and opacity.
 */
const geometry = /^(d|[cr]?[xy][12]?|r|width|height|opacity)$/;

/**
 * A reference wins over a colour, and a brush with neither gives none.
 */
const toPaint = (brush: Brush) =>
  brush?.brushRef ? `url(#${brush.brushRef})` : toColour(brush?.payload);

/** Only what `propList` names is the shape's own: it inherits the rest from its group. */
function listLook(props: ViewProps): [string, unknown][] {
  return ((props.propList ?? []) as string[]).map((name) => {
    const attribute = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    const value = props[name];
    if (name === 'fill' || name === 'stroke') return [attribute, toPaint(value as Brush)];
    // This and strokeLinecap are translated from numbers: a fillRule of 0 gives evenodd, a
    // strokeLinecap of 1 gives round.
    if (name === 'fillRule') return [attribute, value ? 'nonzero' : 'evenodd'];
    if (name === 'strokeLinecap') return [attribute, ['butt', 'round', 'square'][Number(value)]];
    return [attribute, value];
  });
}

/** Offsets and colours alternate. */
const drawStops = (gradient: number[]) =>
  gradient
    .map((offset, place) =>
      place % 2 ? '' : `<stop offset="${offset}" stop-color="${toColour(gradient[place + 1])}"/>`,
    )
    .join('');

function drawShape({ name, props, children }: View): string {
  const tag = tagOf[name];
  if (!tag) return '';
  const font = (props.font ?? {}) as Font;
  // Order matters where a name occurs twice, as opacity may through propList: the HTML parser
  // keeps the first. The filter below drops null, undefined and empty text but keeps 0.
  const attributes = [
    ...Object.entries(props).filter(([attribute]) => geometry.test(attribute)),
    ...listLook(props),
    ['id', props.name],
    ['transform', props.matrix && `matrix(${props.matrix})`],
    ['clip-path', props.clipPath && `url(#${props.clipPath})`],
    ['gradientUnits', props.gradientUnits ? 'userSpaceOnUse' : undefined],
    ['font-family', font.fontFamily],
    ['font-size', font.fontSize],
    ['text-anchor', font.textAnchor],
  ]
    .filter(([, value]) => `${value ?? ''}` !== '')
    .map(([attribute, value]) => `${attribute}="${value}"`);
  // Stops take the place of children in a gradient; elsewhere a shape's own text comes before its
  // nested shapes.
  const content = props.gradient
    ? drawStops(props.gradient as number[])
    : String(props.content ?? '').replaceAll('<', '&lt;') + children.map(drawShape).join('');
  return `<${tag} ${attributes.join(' ')}>${content}</${tag}>`;
}

/** Turns the native views of a drawing back into SVG. */
function drawSvg({ props, children }: View): string {
  const { minX = 0, minY = 0, vbWidth, vbHeight } = props;
  // A missing or zero vbWidth leaves out the viewBox, and the shapes' units are then pixels.
  const viewBox = vbWidth ? `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"` : '';
  return `<svg ${viewBox}>${children.map(drawShape).join('')}</svg>`;
}
