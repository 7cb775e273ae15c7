/*
 * Keeps the view tree that React commits and answers for it as a phone would, with boxes, scroll
 * offsets and events. completeRoot stores the roots, and a change calls invalidate, which drops
 * the cached screen and plans a report. getScreen builds views and boxes together when next asked,
 * merging in animated props. What must outlive a render is kept by tag, since updates clone the
 * view objects. Events travel back through the handler that registerEventHandler stores.
 */
import type { Clock } from './clock.ts';
import { layOut } from './layout.ts';
import type { Box, Device, Insets, View, ViewProps } from './View.ts';
import { listViews } from './View.ts';

export type Renderer = ReturnType<typeof createRenderer>;

type HandleEvent = (handle: unknown, type: string, payload: object) => void;
type OnMeasure = (...box: number[]) => void;

/**
 * The box of a view that is not on the screen, so measuring one gives zeros instead of throwing.
 */
const nowhere: Box = { left: 0, top: 0, width: 0, height: 0, x: 0, y: 0, padding: [] };

/** The phone's half of React Native's renderer: it keeps the views, and reports their layout. */
export function createRenderer(device: Device, clock: Clock) {
  let roots: View[] = [];
  /** What animations have changed since the app rendered a view. */
  const changes = new Map<number, ViewProps>();
  const scrolled = new Map<number, number>();
  /** The page that a pager shows. */
  const pages = new Map<number, number>();
  const insetsOf = new Map<number, Insets>();
  // The last payload of each event as JSON, by event type and tag.
  const reported = new Map<string, string>();
  // Views and boxes are replaced as a pair, so a box cannot come from another state of the tree.
  let current: { views: View[]; boxes: Map<number, Box> } | undefined;
  let isReportPlanned = false;
  // Until React registers its handler, events go nowhere.
  let handleEvent: HandleEvent = () => {};

  /** The views as they are shown: with their animations, without the covered screens. */
  const getCurrent = (rendered: View, parent?: View): View => {
    // A copy, so that the rendered view stays as the app gave it. Animated props come last and
    // override the rendered ones.
    const view: View = {
      ...rendered,
      parent,
      props: { ...rendered.props, ...changes.get(rendered.tag) },
    };
    // Filled in only now because each child needs the finished view as its parent. Of a pager one
    // child remains, the first unless a page was set.
    view.children = rendered.children
      .filter(({ name, props }) => name !== 'RNSScreen' || props.activityState !== 0)
      .filter(
        (_, place) => rendered.name !== 'RNCViewPager' || place === (pages.get(rendered.tag) ?? 0),
      )
      .map((child) => getCurrent(child, view));
    return view;
  };

  const getScreen = () => {
    if (!current) {
      // Handing getCurrent to map directly would pass the index as the parent.
      const views = roots.map((view) => getCurrent(view));
      current = { views, boxes: layOut(views, { device, scrolled, insetsOf }) };
    }
    return current;
  };
  const getViews = () => getScreen().views;
  const getBox = ({ tag }: { tag: number }): Box => getScreen().boxes.get(tag) ?? nowhere;

  const send = (view: View, type: string, payload: object = {}) =>
    handleEvent(view.handle, type, { target: view.tag, ...payload });

  const sendIfChanged = (view: View, type: string, payload: object) => {
    const key = `${type} ${view.tag}`;
    const json = JSON.stringify(payload);
    // Without this check, a handler that renders in answer to its layout could set off reports
    // without end.
    if (reported.get(key) === json) return;
    reported.set(key, json);
    send(view, type, payload);
  };

  const reportLayout = () => {
    // Cleared before any event goes out, so a change made by a handler during this pass plans
    // another report.
    isReportPlanned = false;
    for (const view of listViews(getViews())) {
      const { left, top, width, height, x, y } = getBox(view);
      if (view.props.onLayout)
        sendIfChanged(view, 'topLayout', { layout: { x: left, y: top, width, height } });
      if (view.name !== 'RNCSafeAreaProvider') continue;
      // Only the part of an inset that reaches into the provider counts: with 24 at the top, a
      // provider at y 10 gets 14 and one at y 100 gets 0.
      const insets = {
        ...device.insets,
        top: Math.max(device.insets.top - y, 0),
        bottom: Math.max(device.insets.bottom - (device.height - y - height), 0),
      };
      // The layout receives these insets, so new ones call for a new layout, while equal ones must
      // not or the reports would never stop. The new value is stored right after, before anything
      // asks for the screen again.
      if (JSON.stringify(insetsOf.get(view.tag)) !== JSON.stringify(insets)) invalidate();
      insetsOf.set(view.tag, insets);
      sendIfChanged(view, 'topInsetsChange', { frame: { x, y, width, height }, insets });
    }
  };

  const invalidate = () => {
    current = undefined;
    // Further changes before the report runs share the one already planned.
    if (!isReportPlanned) clock.after(reportLayout);
    isReportPlanned = true;
  };

  const change = (view: View, props: ViewProps) => {
    // Merged by prop, so animating the opacity keeps an earlier transform; a new transform
    // replaces the old one whole.
    changes.set(view.tag, { ...changes.get(view.tag), ...props });
    invalidate();
  };

  /** How far a vertical list can be scrolled. */
  const getScrollRange = (list: View) =>
    Math.max((list.children[0] ? getBox(list.children[0]).height : 0) - getBox(list).height, 0);

  const scroll = (list: View, target: number) => {
    const top = Math.max(0, Math.min(target, getScrollRange(list)));
    // Stored before the event goes out, so a handler that measures views already finds them moved.
    scrolled.set(list.tag, top);
    invalidate();
    send(list, 'topScroll', {
      contentOffset: { x: 0, y: top },
      contentSize: list.children.map(getBox)[0],
      layoutMeasurement: getBox(list),
    });
  };

  const scrollSideways = (row: View, target: number) => {
    const range = getBox(row.children[0]).width - getBox(row).width;
    // Sideways movement is a translation of the content. Content 900 wide in a row of 400 can move
    // by 500, so a target of 600 gives -500; content that fits stays at 0.
    change(row.children[0], { transform: [{ translateX: -Math.max(0, Math.min(target, range)) }] });
  };

  // The first argument is a page or a horizontal offset, depending on the view; the second is the
  // vertical offset.
  const dispatchCommand = ({ tag }: View, command: string, [target, top]: number[]) => {
    // The caller's view may be an older copy, so the shown one is found by tag. Without a match
    // the command does nothing.
    const view = listViews(getViews()).find((shown) => shown.tag === tag);
    if (view?.name === 'RNCViewPager' && command.startsWith('setPage')) {
      pages.set(tag, target);
      invalidate();
      clock.after(() => {
        send(view, 'topPageScroll', { position: target, offset: 0 });
        send(view, 'topPageSelected', { position: target });
      });
    } else if (view?.name === 'AndroidHorizontalScrollView' && command === 'scrollTo') {
      change(view.children[0], { transform: [{ translateX: -target }] });
    } else if (view?.name === 'RCTScrollView' && command.startsWith('scrollTo')) {
      // scrollToEnd takes no offset, so it asks for infinity, which scroll cuts down to the range.
      clock.after(() => scroll(view, command === 'scrollToEnd' ? Number.POSITIVE_INFINITY : top));
    }
  };

  // Props missing from the update keep their value. The original stays unchanged, as React may
  // still hold it.
  const withProps = (view: View, props: ViewProps): View => {
    return { ...view, props: { ...view.props, ...props } };
  };

  return {
    getViews,
    getBox,
    send,
    change,
    getScrollRange,
    scroll,
    scrollSideways,
    /** What the renderer calls to describe the views. */
    uiManager: {
      createNode(
        tag: number,
        name: string,
        _root: number,
        props: ViewProps,
        handle: unknown,
      ): View {
        // The handle is React's own reference to the view, kept only to be passed back with each
        // event.
        return { tag, name, props, children: [], handle };
      },
      cloneNodeWithNewProps: withProps,
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children }),
      cloneNodeWithNewChildrenAndProps(view: View, props: ViewProps) {
        // A fresh list, so children appended later do not reach the view this was cloned from.
        return { ...withProps(view, props), children: [] };
      },
      createChildSet: () => [],
      appendChildToSet: (views: View[], view: View) => void views.push(view),
      appendChild(parent: View, child: View) {
        // The children may also belong to an older state of the view.
        parent.children = [...parent.children, child];
        return parent;
      },
      completeRoot(_root: number, views: View[]) {
        // The tree is replaced as a whole, while animated props, offsets and pages carry over by
        // tag.
        roots = views;
        invalidate();
      },
      registerEventHandler(handler: HandleEvent) {
        handleEvent = handler;
      },
      dispatchCommand,
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_getCurrentEventPriority: () => 32,
    },
    /** What a component asks about its view. */
    dom: {
      linkRootNode: (tag: number) => ({ tag }),
      // The view passed in knows no parent, as only getCurrent sets one, so its shown counterpart
      // is looked up.
      getParentNode: ({ tag }: View) =>
        listViews(getViews()).find((view) => view.tag === tag)?.parent?.handle,
      measure(view: View, onMeasure: OnMeasure) {
        const { left, top, width, height, x, y } = getBox(view);
        onMeasure(left, top, width, height, x, y);
      },
      measureLayout(view: View, from: View, _fail: unknown, onMeasure: OnMeasure) {
        const { x, y, width, height } = getBox(view);
        // The difference of two screen positions is the place relative to from. The failure
        // callback is never used, since an absent view has a box of zeros.
        onMeasure(x - getBox(from).x, y - getBox(from).y, width, height);
      },
      getBoundingClientRect(view: View) {
        const { x, y, width, height } = getBox(view);
        return [x, y, width, height];
      },
      // The horizontal part is always 0, because sideways movement is kept as a transform and not
      // in scrolled.
      getScrollPosition: ({ tag }: View) => [0, scrolled.get(tag) ?? 0],
      setNativeProps: change,
    },
  };
}
