/*
 * Acts as a user of the simulated phone who finds views by label, placeholder or text, then
 * presses, types and scrolls. At its heart is find, which accepts a view only when findProblem has
 * no objection, and otherwise scrolls or waits and asks again. Time passes through wait, which
 * throws the first error that the app has reported, so a failure surfaces in the step that was
 * running. Boxes and views are asked for anew after each move, because they change with the
 * screen.
 */
import type { Phone } from './startPhone.ts';
import { listAround, listViews, readText, type View } from './View.ts';

const toastInMs = 5000;
const covered = 'is covered or cut off';

/** Somebody who sees only what is on the screen, and touches it with a finger. */
export function createPerson(phone: Phone) {
  const { device, clock, renderer, errors, pressBack, openLink, showKeyboard } = phone;
  const { getBox, getScrollRange, getViews, send } = renderer;

  const wait = async (milliseconds: number) => {
    await clock.pass(milliseconds);
    const [error] = errors; // The others follow from it.
    if (!error) return;
    const isMissing = /native (module|binary)/.test(error);
    const hint = isMissing ? ' (phone/nativeModules.ts lists what this phone has)' : '';
    throw new Error(`The app reports an error${hint}: ${error}`);
  };

  /** The view that a finger reaches. */
  const touch = (views: View[], atX: number, atY: number): View | undefined => {
    // The sort is stable, so views of equal zIndex keep their order; read backwards, the one
    // painted last is asked first.
    const stacked = views.toSorted(
      (a, b) => Number(a.props.zIndex ?? 0) - Number(b.props.zIndex ?? 0),
    );
    for (const view of stacked.toReversed()) {
      const { pointerEvents = 'auto', overflow = 'visible', display } = view.props;
      // With none the children are out of reach as well, whereas box-none below skips only the
      // view itself.
      if (pointerEvents === 'none' || display === 'none') continue;
      const { x, y, width, height } = getBox(view);
      const isInside = atX >= x && atX <= x + width && atY >= y && atY <= y + height;
      // Children may stick out of a view that does not clip, so they are asked even when the
      // finger misses the view.
      const isOpen = isInside || (overflow === 'visible' && view.name !== 'RCTScrollView');
      const inner = isOpen && pointerEvents !== 'box-only' && touch(view.children, atX, atY);
      if (inner) return inner;
      if (isInside && pointerEvents !== 'box-none') return view;
    }
    return undefined;
  };

  // A scroll view whose content fits is passed over, since scrolling it would move nothing;
  // another one around the view can still serve.
  const findList = (view?: View) =>
    listAround(view).find((outer) => outer.name === 'RCTScrollView' && getScrollRange(outer) > 0);

  const scrollBy = async (list: View, distance: number) => {
    // The content moves up as the list scrolls, so the gap between their tops is the present
    // offset. A list at y 100 with its content at -50 and a distance of 30 gives 180.
    const top = getBox(list).y - getBox(list.children[0]).y + distance;
    renderer.scroll(list, top);
    await wait(100);
  };

  const scrollTo = async (view: View) => {
    const list = findList(view);
    if (!list) return;
    const { y, height } = getBox(view);
    // The list may reach below the system's bar, so the nearer of the two edges counts.
    const end = Math.min(
      getBox(list).y + getBox(list).height,
      device.height - device.insets.bottom,
    );
    const start = Math.max(getBox(list).y, device.insets.top);
    // Moves no further than needed, with 16 to spare: if the end is 700 and the view reaches 740,
    // the list scrolls by 56.
    if (y + height > end) await scrollBy(list, y + height - end + 16);
    else if (y < start) await scrollBy(list, y - start - 16);
  };

  /** Brings the view to the middle of its list and its row, clear of what is pinned at the edges. */
  const centre = async (view: View) => {
    const { x, y, width, height } = getBox(view);
    const row = listAround(view).find(({ name }) => name === 'AndroidHorizontalScrollView');
    if (row && row.props.scrollEnabled !== false) {
      // Measured from the row's content instead of the screen, so the row's present offset cancels
      // out.
      const middle = x + width / 2 - getBox(row.children[0]).x;
      renderer.scrollSideways(row, middle - getBox(row).width / 2);
    }
    const list = findList(view);
    // The y read at the start still holds, as moving the row sideways leaves heights alone.
    if (list) await scrollBy(list, y + height / 2 - getBox(list).y - getBox(list).height / 2);
  };

  // Gives an empty string for a view that a finger can reach, and otherwise words that complete
  // the error message in find.
  const findProblem = (view: View) => {
    const { x, y, width, height } = getBox(view);
    const { insets } = device;
    // The layout rounds to whole pixels, so what fills the width may be a fraction wider.
    const isOnScreen = x >= 0 && x + width < device.width + 1 && y >= insets.top;
    if (width < 1 || height < 1) return 'has no size';
    if (!isOnScreen || y + height > device.height - insets.bottom)
      return `lies outside the visible screen (${[x, y, x + width, y + height].map(Math.round)})`;
    const around = listAround(view);
    if (around.some(({ props }) => (props.opacity ?? 1) < 0.1)) return 'is transparent';
    // A label need not be hit itself: inside something with onClick, touching any part of that is
    // enough.
    const button = around.find(({ props }) => props.onClick) ?? view;
    const touched = touch(getViews(), x + width / 2, y + height / 2);
    return listAround(touched).some(({ tag }) => tag === button.tag) ? '' : covered;
  };

  /** Finds the view that has this name or text, where a finger reaches it. */
  const find = async (name: string, kind = /./): Promise<View> => {
    // Only RCTText is read for its text, so a container does not match by what it holds. The
    // filter removes missing labels and the false of other views.
    const getNames = (view: View) =>
      [
        view.props.accessibilityLabel,
        view.props.placeholder,
        view.name === 'RCTText' && readText(view),
      ].filter((text) => typeof text === 'string');
    const views = listViews(getViews()).filter((view) => kind.test(view.name));
    // A whole name comes before a part of one.
    const named = [
      ...views.filter((view) => getNames(view).includes(name)),
      ...views.filter((view) => getNames(view).some((text) => text.includes(name))),
    ];
    let problem = 'is missing';
    // Only a whole name may win here; a partial match in sight has to wait until scrolling has
    // been tried for the whole ones.
    const inSight = named.find((view) => !findProblem(view) && getNames(view).includes(name));
    if (inSight) return inSight;
    const waitOutToast = async () => {
      // The problem is that of the view tried just before, so time passes only if that one was
      // covered.
      if (problem === covered) await wait(toastInMs);
    };
    // Each remedy is tried on all matches before the next one starts, and waiting comes last
    // because it lets the app's time run on.
    for (const reach of [scrollTo, centre, waitOutToast])
      for (const view of named) {
        await reach(view);
        problem = findProblem(view);
        if (!problem) return view;
      }
    const texts = listViews(getViews()).filter((view) => view.name === 'RCTText');
    // Texts without a letter from a to z, such as bare numbers, would only clutter the message.
    const shown = texts.map(readText).filter((text) => /[a-z]/i.test(text));
    throw new Error(`"${name}" ${problem}. The screen shows: ${shown.join(' | ')}`);
  };

  /** A link inside a text has no box that a finger could be aimed at. */
  const findLink = (text: string) =>
    listViews(getViews()).find(
      (view) => view.name === 'RCTVirtualText' && view.props.isPressable && readText(view) === text,
    );

  return {
    wait,
    see: async (name: string) => void (await find(name)),
    async press(name: string) {
      const { x, y, width, height } = getBox(await find(name));
      const [pageX, pageY] = [x + width / 2, y + height / 2];
      // A link is addressed directly; anything else goes to the topmost view at the middle, which
      // may be a child of the one found.
      const view = findLink(name) ?? touch(getViews(), pageX, pageY);
      if (!view) return;
      // Built anew for each event, so that the end of the touch carries a later time than its
      // start.
      const finger = () => {
        const touches = [{ identifier: 0, target: view.tag, pageX, pageY, timestamp: clock.now() }];
        return { ...touches[0], touches, changedTouches: touches };
      };
      send(view, 'topTouchStart', finger());
      await wait(80);
      // The lifted finger is no longer among touches, but changedTouches still names it.
      send(view, 'topTouchEnd', { ...finger(), touches: [] });
      await wait(1500);
    },
    /** An older phone's web view makes no room for the keyboard, so the app has to. */
    async checkWebPage() {
      // Looked up again once the keyboard shows, as the views are rebuilt by then and the page may
      // be gone.
      const findPage = () =>
        listViews(getViews()).find(
          ({ name, props }) => name === 'RNCWebView' && props.scrollEnabled !== false,
        );
      if (!findPage()) return;
      const keyboardTop = showKeyboard(300);
      await wait(100);
      const page = findPage();
      // The extra pixel allows for rounding in the layout.
      if (page && getBox(page).y + getBox(page).height > keyboardTop + 1)
        throw new Error('The keyboard covers the web page.');
      showKeyboard();
      await wait(100);
    },
    async goBack() {
      pressBack();
      await wait(1500);
    },
    async openLink(url: string) {
      openLink(url);
      await wait(1500);
    },
    async scroll(distance: number) {
      // Takes the list under the middle of the screen; without one, only time passes.
      const list = findList(touch(getViews(), device.width / 2, device.height / 2));
      if (list) await scrollBy(list, distance);
      await wait(1500);
    },
    async type(name: string, text: string) {
      const field = await find(name, /TextInput$/);
      send(field, 'topFocus');
      // The event carries the whole new text, so it replaces what the field held instead of adding
      // to it.
      send(field, 'topChange', { text, eventCount: 1 });
      await wait(1500);
    },
  };
}
