// Each of these functions runs in the page, and so can use nothing around it.

/** Lets the page's clock start at another time. Timers run as ever. */
export function shiftClock(offset: number): void {
  const now = Date.now.bind(Date);
  Date.now = () => now() + offset;
  globalThis.Date = new Proxy(Date, {
    construct: (RealDate, parts, target) =>
      Reflect.construct(RealDate, parts.length > 0 ? parts : [Date.now()], target),
  });
}

/** Resolves as soon as the page says this, even if only for a moment. */
export const waitForText = (text: string): Promise<void> =>
  new Promise((resolve) => {
    const observer = new MutationObserver(() => {
      if (!document.body.textContent.includes(text)) return;
      observer.disconnect();
      resolve();
    });
    observer.observe(document, { subtree: true, childList: true, characterData: true });
  });

/** Resolves when nothing has changed for some frames, or when something goes on for ever. */
export async function waitForRest(): Promise<void> {
  let changedAt = performance.now();
  let calmFrames = 0;
  const observer = new MutationObserver((changes) => {
    if (changes.every(({ target }) => (target as Element).closest?.('[role=progressbar]'))) return;
    changedAt = performance.now();
    calmFrames = 0;
  });
  observer.observe(document, { subtree: true, childList: true, attributes: true });
  const isBusy = () =>
    !!document.querySelector('[data-testid=closing-backdrop]') ||
    document.fonts.status === 'loading' ||
    [...document.images].some((image) => !image.complete && image.loading !== 'lazy') ||
    document
      .getAnimations()
      .some(
        ({ playState, effect }) =>
          playState === 'running' && effect?.getTiming().iterations !== Number.POSITIVE_INFINITY,
      );
  for (let waited = 0; waited < 1500; ) {
    const before = performance.now();
    await new Promise(requestAnimationFrame);
    // A page that was frozen has had no chance to come to rest.
    waited += Math.min(performance.now() - before, 100);
    calmFrames += 1;
    if (calmFrames > 4 && performance.now() - changedAt > 80 && !isBusy()) break;
  }
  observer.disconnect();
}

/** Scrolls the list in the middle of the screen down. Returns whether it has moved. */
export function scrollList(distance: number): boolean {
  let list = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
  const isList = (element: Element) =>
    /auto|scroll/.test(getComputedStyle(element).overflowY) &&
    element.scrollHeight > element.clientHeight;
  while (list && !isList(list)) list = list.parentElement;
  const before = list?.scrollTop;
  list?.scrollBy(0, distance);
  return list?.scrollTop !== before;
}

export type Search = { patterns: string[]; purpose: 'see' | 'press' | 'type' };

/** Where a finger reaches the element of a name. Scrolls to it only if none is in sight. */
export function findPoint({ patterns, purpose }: Search): { x: number; y: number } | null {
  const controls = 'a, button, input, textarea, [tabindex], [role=button], [role=tab]';
  const getNames = (element: Element) => [
    element.ariaLabel,
    element.getAttribute('placeholder'),
    element instanceof HTMLInputElement && purpose === 'see' ? element.value : null,
    [...element.childNodes].some((node) => node instanceof Text) ? element.textContent : null,
  ];
  const elements = [...document.querySelectorAll(purpose === 'type' ? 'input, textarea' : 'body *')]
    .filter((element) => !element.closest('[inert], script, noscript'))
    .filter((element) => element.checkVisibility({ visibilityProperty: true }))
    .filter((element) => purpose === 'see' || !element.closest('[aria-disabled=true]'));

  const reach = (element: Element) => {
    const { left, top, width, height } = element.getClientRects()[0] ?? new DOMRect();
    const point = { x: left + width / 2, y: top + Math.min(height / 2, 100) };
    const touched = document.elementFromPoint(point.x, point.y);
    if (!touched || width === 0) return null;
    const isHit = (element.closest(controls) ?? element).contains(touched);
    if (purpose !== 'see') return isHit ? point : null;
    // A text may let touches through, or lie under a layer that only takes them.
    const isBehind = element.closest('[aria-hidden=true]');
    return isHit || touched.contains(element) || !isBehind ? point : null;
  };
  const reachByScrolling = (element: Element) => {
    if (element.closest('[aria-hidden=true]')) return null;
    const places: [Element, number, number][] = [];
    for (let outer = element.parentElement; outer; outer = outer.parentElement)
      places.push([outer, outer.scrollLeft, outer.scrollTop]);
    element.scrollIntoView({ block: 'center', inline: 'nearest', behavior: 'instant' });
    // A finger does not move what only cuts its content off, such as a pager.
    for (const [outer, left, top] of places) {
      const { overflowX, overflowY } = getComputedStyle(outer);
      if (overflowX === 'hidden') outer.scrollLeft = left;
      if (overflowY === 'hidden') outer.scrollTop = top;
    }
    const point = reach(element);
    if (!point) for (const [outer, left, top] of places) outer.scrollTo(left, top);
    return point;
  };

  for (const pattern of patterns) {
    const expression = new RegExp(pattern);
    const named = elements
      .filter((element) => getNames(element).some((name) => name && expression.test(name.trim())))
      .sort((one, other) => Number(!one.closest(controls)) - Number(!other.closest(controls)));
    for (const find of [reach, reachByScrolling])
      for (const element of named) {
        const point = find(element);
        if (point) return point;
      }
  }
  return null;
}

/** The texts and labels of the screen in front. */
export function readScreen(): string[] {
  return [...document.querySelectorAll('body *')]
    .filter((element) => !element.closest('[inert], [aria-hidden=true], script, noscript, style'))
    .filter((element) => element.checkVisibility())
    .flatMap((element) => [
      element.ariaLabel,
      element instanceof HTMLInputElement ? element.value : null,
      ...[...element.childNodes].map((node) => (node instanceof Text ? node.data : null)),
    ])
    .filter((text): text is string => !!text && /[\p{L}\d§]/u.test(text));
}
