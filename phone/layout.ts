import Yoga, * as yoga from 'yoga-layout';
import { getLineHeight, measureText } from './text.ts';
import type { Box, Device, Insets, View, ViewProps } from './View.ts';

const { Edge, MeasureMode } = yoga;
const sides = ['Top', 'Right', 'Bottom', 'Left'] as const;

const numbers = /^(flex(Grow|Shrink|Basis)?|(min|max)?(Width|Height)|width|height|aspectRatio)$/;
const choices: Record<string, Record<string, unknown>> = {
  AlignContent: yoga.Align,
  AlignItems: yoga.Align,
  AlignSelf: yoga.Align,
  Display: yoga.Display,
  FlexDirection: yoga.FlexDirection,
  FlexWrap: yoga.Wrap,
  JustifyContent: yoga.Justify,
  Overflow: yoga.Overflow,
  Position: yoga.PositionType,
};
const gutters: Record<string, unknown> = { ...yoga.Gutter, '': yoga.Gutter.All };
const edges: Record<string, unknown> = { ...Edge, '': Edge.All, Inset: Edge.All };

/** flex-start → FlexStart: so the engine writes its names. */
const toName = (text: string) =>
  text.replace(/(?:^|-)(\w)/g, (_match, letter: string) => letter.toUpperCase());

function applyStyle(node: yoga.Node, props: ViewProps): void {
  const setters = node as unknown as Record<string, (...values: unknown[]) => void>;
  for (const [style, value] of Object.entries(props)) {
    if (!['number', 'string'].includes(typeof value)) continue;
    const name = toName(style);
    const choice = choices[name]?.[toName(String(value))];
    const [, kind, side = ''] = /^(Margin|Padding|Border)(.*?)(?:Width)?$/.exec(name) ?? [];
    if (numbers.test(style)) setters[`set${name}`]?.(value);
    else if (choice !== undefined) setters[`set${name.replace(/^Position$/, '$&Type')}`]?.(choice);
    else if (name.endsWith('Gap')) setters.setGap?.(gutters[name.slice(0, -3)], value);
    else if (kind && edges[side] !== undefined) setters[`set${kind}`]?.(edges[side], value);
    else if (!kind && edges[name] !== undefined) setters.setPosition?.(edges[name], value);
  }
}

/** Sizes that come from the phone's own code, whatever the style says. */
function applyNativeStyle(node: yoga.Node, { name, props }: View, insets: Insets): void {
  if (/^RNSScreen(ContentWrapper)?$/.test(name))
    applyStyle(node, { position: 'absolute', inset: 0 });
  if (name === 'RNSScreenStackHeaderConfig') node.setDisplay(yoga.Display.None);
  if (name.endsWith('Detector')) node.setDisplay(yoga.Display.Contents);
  if (/ActivityIndicator|ProgressBar/.test(name)) {
    const size = props.styleAttr === 'Large' ? 36 : 20;
    applyStyle(node, { width: size, height: size, ...props });
  }
  // A field of Android has this padding until the app says otherwise.
  if (name === 'AndroidTextInput')
    applyStyle(node, { paddingVertical: props.padding ?? 10.5, ...props });
  if (name !== 'RNCSafeAreaView') return;
  const kept = props.edges as Record<string, string> | undefined;
  for (const side of sides) {
    const inset = side.toLowerCase() as keyof Insets;
    const axis = side === 'Top' || side === 'Bottom' ? 'Vertical' : 'Horizontal';
    const own = props[`padding${side}`] ?? props[`padding${axis}`] ?? props.padding ?? 0;
    if (kept?.[inset] !== 'off') node.setPadding(Edge[side], Number(own) + insets[inset]);
  }
}

const getMove = ({ transform }: ViewProps, direction: 'translateX' | 'translateY'): number =>
  Array.isArray(transform)
    ? transform.reduce((sum, step) => sum + Number(step[direction] ?? 0), 0)
    : 0;

type Circumstances = {
  device: Device;
  /** How far a list has been pushed up. */
  scrolled: Map<number, number>;
  /** What the system covers of a part of the screen, where that isn't all of it. */
  insetsOf: Map<number, Insets>;
};

/** Lays the views out as Android does. */
export function layOut(views: View[], { device, scrolled, insetsOf }: Circumstances) {
  const { width, height, textSize, pixelRatio } = device;
  // React Native keeps old faults of the engine, except below a view that asks for the standard.
  const usual = Yoga.Config.create();
  const strict = Yoga.Config.create();
  usual.setErrata(yoga.Errata.All);
  for (const config of [usual, strict]) config.setPointScaleFactor(pixelRatio);
  const nodes = new Map<View, yoga.Node>();

  const build = (view: View, outerConfig: yoga.Config, outerInsets: Insets): yoga.Node => {
    const { name, props } = view;
    const insets = insetsOf.get(view.tag) ?? outerInsets;
    const config = name === 'LayoutConformance' && props.mode === 'strict' ? strict : outerConfig;
    const node = Yoga.Node.create(config);
    nodes.set(view, node);
    applyStyle(node, props);
    applyNativeStyle(node, view, insets);
    if (name === 'RCTText')
      node.setMeasureFunc((maxWidth, mode) => {
        const isFree = mode === MeasureMode.Undefined;
        const text = measureText(view, isFree ? Number.POSITIVE_INFINITY : maxWidth, textSize);
        // Whole pixels, or the last word would have no room.
        const wholeWidth = Math.ceil(text.width * pixelRatio) / pixelRatio;
        return { width: mode === MeasureMode.Exactly ? maxWidth : wholeWidth, height: text.height };
      });
    else if (name === 'AndroidTextInput')
      node.setMeasureFunc((maxWidth) => ({
        width: maxWidth || 0,
        height: getLineHeight(props) * textSize,
      }));
    else
      for (const [index, child] of view.children.entries())
        node.insertChild(build(child, config, insets), index);
    return node;
  };

  const screen = Yoga.Node.create(usual);
  for (const [index, view] of views.entries())
    screen.insertChild(build(view, usual, device.insets), index);
  screen.calculateLayout(width, height, yoga.Direction.LTR);

  const boxes = new Map<number, Box>();
  const place = (view: View, parentX: number, parentY: number) => {
    const node = nodes.get(view);
    if (!node) return;
    const { left, top, width, height } = node.getComputedLayout();
    const x = parentX + left + getMove(view.props, 'translateX');
    const y = parentY + top + getMove(view.props, 'translateY');
    const padding = sides.map((side) => node.getComputedPadding(Edge[side]));
    boxes.set(view.tag, { left, top, width, height, x, y, padding });
    for (const child of view.children) place(child, x, y - (scrolled.get(view.tag) ?? 0));
  };
  for (const view of views) place(view, 0, 0);
  screen.freeRecursive();
  usual.free();
  strict.free();
  return boxes;
}
