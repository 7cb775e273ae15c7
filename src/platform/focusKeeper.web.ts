const isInSight = (element: HTMLElement) =>
  element.getClientRects().length > 0 && !element.closest('[inert], [aria-hidden="true"]');

const canHoldFocus = (element: HTMLElement) => isInSight(element) && !element.matches(':disabled');

/** The title of the screen or dialog on top, or else that screen or dialog itself. */
function findStart(): HTMLElement | undefined {
  const find = (selector: string, within: ParentNode = document) =>
    [...within.querySelectorAll<HTMLElement>(selector)].find(isInSight);
  const place = find('[aria-modal]') ?? find('main');
  return place && (find('[role="heading"]', place) ?? place);
}

/** Focuses what is no control, without making it one for later clicks. */
function restOn(element: HTMLElement): void {
  if (!element.hasAttribute('tabindex')) {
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

  const noteFocus = ({ target }: FocusEvent) => {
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
    // A text field would bring the on-screen keyboard back.
    const mayReturn = last.tabIndex >= 0 || last.matches(':disabled');
    if (mayReturn && !last.matches('input, textarea') && waiting[0] !== last) waiting.unshift(last);
    if (last.matches(':disabled') && isInSight(last)) return; // A button, while its action runs.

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
