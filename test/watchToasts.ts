// Each of these functions runs in the page, and so can use nothing around it.

type Watched = { toasts?: string[] };

/** Notes every toast from now on: on a busy machine one may be gone before it is looked for. */
export function watchToasts(): void {
  const toasts: string[] = [];
  Object.assign(window, { toasts });
  new MutationObserver((changes) => {
    for (const { target, addedNodes } of changes)
      if (target instanceof Element && target.matches('[role=status][aria-live]'))
        for (const { textContent } of addedNodes) toasts.push(textContent ?? '');
  }).observe(document, { subtree: true, childList: true });
}

/** Whether a toast has shown this text. It is forgotten then, with those before it. */
export function takeToast(text: string | RegExp): boolean {
  const { toasts = [] } = window as Watched;
  const isMeant = (toast: string) => (typeof text === 'string' ? toast === text : text.test(toast));
  return toasts.splice(0, toasts.findLastIndex(isMeant) + 1).length > 0;
}

export const forgetToasts = (): void => void (window as Watched).toasts?.splice(0);
