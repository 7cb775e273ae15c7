const isInSight = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[inert], [aria-hidden="true"]');

const canHoldFocus = (element: HTMLElement) => isInSight(element) && !element.matches(':disabled');

/** A button, while its action runs. */
const isBusy = (element: HTMLElement) => isInSight(element) && element.matches(':disabled');

/** A text field does not count: it would bring the on-screen keyboard back. */
const isButton = (element: HTMLElement) =>
  (element.tabIndex >= 0 || element.matches(':disabled, [role=tab]')) &&
  !element.matches('input, textarea');

/** The title of the screen or dialog on top, or else that screen or dialog itself. */
function findStart(): HTMLElement | undefined {
  const find = (selector: string, within: ParentNode = document) =>
    [...within.querySelectorAll<HTMLElement>(selector)].find(isInSight);
  const place = find('[aria-modal]') ?? find('main');
  return place && (find('[role="heading"]', place) ?? place);
}

/** Focuses what is no control, without making it one for later clicks. */
function restOn(element: HTMLElement): void {
  if (element.tabIndex < 0 && !element.hasAttribute('tabindex')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
    element.addEventListener('blur', () => element.removeAttribute('tabindex'), { once: true });
  }
  element.focus({ preventScroll: true });
}

/**
 * A browser drops the focus when its element is removed, covered or disabled, and tells a screen
 * reader nothing of a new screen. This moves it to the title of what is shown now, or back to the
 * control that led away. Returns the unsubscribe function.
 */
export function keepFocusInSight(): () => void {
  let last: HTMLElement | undefined;
  /** Controls that lost the focus but may come back, the latest first. */
  let waiting: HTMLElement[] = [];
  let frame = 0;

  const expectBack = (control: HTMLElement) => {
    if (isButton(control) && waiting[0] !== control) waiting.unshift(control);
  };

  const noteFocus = ({ target }: FocusEvent) => {
    // A dialog takes the focus from the button that has opened it.
    if (last && !canHoldFocus(last)) expectBack(last);
    if (target instanceof HTMLElement) last = target;
    waiting = waiting.filter((control) => control.isConnected && !isInSight(control));
  };

  const check = () => {
    frame = 0;
    const { activeElement, body } = document;
    if (!last || (activeElement !== body && activeElement !== last)) return;
    if (canHoldFocus(last)) {
      if (waiting[0] === last) last.focus({ preventScroll: true });
      // It rests on `main` only until the screen has a title.
      if (last.tagName !== 'MAIN' || activeElement === body) return;
    }
    expectBack(last);
    if (isBusy(last) || (waiting[0] && isBusy(waiting[0]))) return;

    const next = waiting.find(canHoldFocus) ?? findStart();
    if (next) restOn(next);
  };

  const changes = new MutationObserver(() => {
    frame ||= requestAnimationFrame(check);
  });
  const attributeFilter = ['inert', 'aria-hidden', 'disabled'];
  changes.observe(document.body, { subtree: true, childList: true, attributeFilter });
  document.addEventListener('focusin', noteFocus);
  return () => {
    changes.disconnect();
    cancelAnimationFrame(frame);
    document.removeEventListener('focusin', noteFocus);
  };
}
