import { createSharedValue } from '@/app/events';
import { wait } from '@/app/loading/pending';

type ToastOptions = {
  /** In milliseconds. */
  duration?: number;
  /** Below 0 the distance from the bottom edge of the screen, else the one from the top. */
  position?: number;
  shadow?: boolean;
  animation?: boolean;
  hideOnPress?: boolean;
  /** How many milliseconds to wait before the toast is shown. */
  delay?: number;
};

export type Toast = Required<ToastOptions> & { id: number; message: string; isLeaving: boolean };

/** What is said, and the overlays that could show it. The last one covers the others. */
type ToastState = { toasts: Toast[]; hosts: symbol[] };

const longDuration = 3500;
const mostAtOnce = 3;
export const toastFadeDuration = 180;

const state = createSharedValue<ToastState>({ toasts: [], hosts: [] });
let lastId = 0;

export const getToastState = state.get;
export const useToastState = state.useValue;

const change = (part: Partial<ToastState>) => state.set({ ...state.get(), ...part });

export async function hideToast({ id, animation }: Toast): Promise<void> {
  const leave = (toast: Toast) => (toast.id === id ? { ...toast, isLeaving: true } : toast);
  change({ toasts: state.get().toasts.map(leave) });
  if (animation) await wait(toastFadeDuration);
  change({ toasts: state.get().toasts.filter((toast) => toast.id !== id) });
}

/** Takes a message back that is no longer true. */
export function retractToast(message: string): void {
  for (const toast of state.get().toasts) if (toast.message === message) void hideToast(toast);
}

/** Removes all toasts at once. */
export const clearToasts = (): void => change({ toasts: [] });

async function runToast(toast: Toast): Promise<void> {
  if (toast.delay > 0) await wait(toast.delay);
  // Said again, a message takes the place of its first time.
  const others = state.get().toasts.filter(({ message }) => message !== toast.message);
  change({ toasts: [...others, toast].slice(-mostAtOnce) });
  await wait(toast.duration);
  await hideToast(toast);
}

/** Says something over the whole app. Settles after `duration`, also when tapped away earlier. */
export function showToast(message: string, options?: ToastOptions): Promise<void> {
  lastId += 1;
  const toast: Toast = {
    duration: longDuration,
    position: -100,
    shadow: true,
    animation: true,
    hideOnPress: true,
    delay: 0,
    ...options,
    id: lastId,
    message,
    isLeaving: false,
  };
  void runToast(toast);
  return wait(toast.duration);
}

/** Lets an overlay show the toasts until the returned function is called. */
export function addToastHost(host: symbol): () => void {
  change({ hosts: [...state.get().hosts, host] });
  return () => change({ hosts: state.get().hosts.filter((other) => other !== host) });
}
