/** A view's properties; its whole style lies among them. Listed is what several files read. */
export type ViewProps = {
  [name: string]: unknown;
  text?: string;
  opacity?: number;
  pointerEvents?: 'auto' | 'none' | 'box-none' | 'box-only';
  transform?: Record<string, number | string>[];
  fontFamily?: string;
  fontSize?: number;
  lineHeight?: number;
  letterSpacing?: number;
  numberOfLines?: number;
};

/** A view as React Native's renderer describes it. A changed view is a new object of the same tag. */
export type View = {
  tag: number;
  name: string;
  props: ViewProps;
  children: View[];
  /** React's own record of the view, the receiver of its events. */
  handle: unknown;
  parent?: View;
};

export type Insets = { top: number; right: number; bottom: number; left: number };

/** A view's position: in its parent, and on the screen, scrolled and moved. */
export type Box = {
  left: number;
  top: number;
  width: number;
  height: number;
  x: number;
  y: number;
  /** From the top clockwise. */
  padding: number[];
};

export type Device = {
  width: number;
  height: number;
  pixelRatio: number;
  /** What the status bar and the navigation buttons cover. */
  insets: Insets;
  textSize: number;
  isDark: boolean;
};

export const listViews = (views: View[]): View[] =>
  views.flatMap((view) => [view, ...listViews(view.children)]);

/** The view and those around it, from the inside out. */
export const listAround = (view?: View): View[] => (view ? [view, ...listAround(view.parent)] : []);

export const readText = (view: View): string =>
  view.props.text ?? view.children.map(readText).join('');
