import { toColour } from './toColour.ts';
import type { View, ViewProps } from './View.ts';

type Brush = { payload?: number; brushRef?: string } | null | undefined;
type Font = { fontFamily?: string; fontSize?: number; textAnchor?: string };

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
const geometry = /^(d|[cr]?[xy][12]?|r|width|height|opacity)$/;

const toPaint = (brush: Brush) =>
  brush?.brushRef ? `url(#${brush.brushRef})` : toColour(brush?.payload);

/** Only what `propList` names is the shape's own: it inherits the rest from its group. */
function listLook(props: ViewProps): [string, unknown][] {
  return ((props.propList ?? []) as string[]).map((name) => {
    const attribute = name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
    const value = props[name];
    if (name === 'fill' || name === 'stroke') return [attribute, toPaint(value as Brush)];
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
  const content = props.gradient
    ? drawStops(props.gradient as number[])
    : String(props.content ?? '').replaceAll('<', '&lt;') + children.map(drawShape).join('');
  return `<${tag} ${attributes.join(' ')}>${content}</${tag}>`;
}

/** Turns the native views of a drawing back into SVG. */
export function drawSvg({ props, children }: View): string {
  const { minX = 0, minY = 0, vbWidth, vbHeight } = props;
  const viewBox = vbWidth ? `viewBox="${minX} ${minY} ${vbWidth} ${vbHeight}"` : '';
  return `<svg ${viewBox}>${children.map(drawShape).join('')}</svg>`;
}
