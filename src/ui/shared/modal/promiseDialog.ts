import { useEffect, useState, useSyncExternalStore } from 'react';
import { createSharedValue } from '@/app/events';

/** What a dialog shows at present. */
type Shown<Options> = {
  visible: boolean;
  /** The options of the latest call. They stay while the dialog closes. */
  options: Partial<Options>;
  /** Counts the calls: as a key it remounts the content for each. */
  call: number;
};

type Pending<Answer> = { resolve: (answer: Answer) => void; reject: () => void };

/**
 * A question that is answered once its dialog is gone, so that the next dialog can open from the
 * answer. A call during another one takes the dialog over, which closes it for the earlier caller.
 */
function createPromiseDialog<Options extends object, Answer = void>() {
  const shown = createSharedValue<Shown<Options>>({ visible: false, options: {}, call: 0 });
  let pending: Pending<Answer> | undefined;
  let kept: { answer: Answer } | undefined;

  const show = (change: Partial<Shown<Options>>) => shown.set({ ...shown.get(), ...change });

  /** For the container to call after its closing animation. */
  const settle = () => {
    if (shown.get().visible) return;
    const settled = pending;
    pending = undefined;
    if (kept) settled?.resolve(kept.answer);
    else settled?.reject();
  };

  const close = () => show({ visible: false });

  /** Closes for a caller whose dialog nobody sees any more, and who would otherwise wait for ever. */
  const closeAtOnce = () => {
    close();
    settle();
  };

  return {
    shown,
    open: (options: Partial<Options> = {}): Promise<Answer> => {
      closeAtOnce();
      kept = undefined;
      show({ visible: true, options, call: shown.get().call + 1 });
      return new Promise<Answer>((resolve, reject) => {
        pending = { resolve, reject };
      });
    },
    /** Holds the answer that any closing gives from now on. */
    keep: (answer: Answer) => {
      kept = { answer };
    },
    answer: (answer: Answer) => {
      kept = { answer };
      close();
    },
    decline: () => {
      kept = undefined;
      close();
    },
    /** Closes without a choice: resolves with a kept answer, or else rejects. */
    close,
    closeAtOnce,
    settle,
  };
}

/** A promise dialog with what it shows; `container` goes to the overlay or sheet that renders it. */
export function usePromiseDialog<Options extends object, Answer = void>() {
  const [dialog] = useState(createPromiseDialog<Options, Answer>);
  const shown = useSyncExternalStore(dialog.shown.subscribe, dialog.shown.get, dialog.shown.get);
  const { open, keep, answer, decline, close, closeAtOnce, settle } = dialog;
  useEffect(() => closeAtOnce, [closeAtOnce]); // The dialog leaves with its screen.
  const container = { visible: shown.visible, setVisible: close, onModalHide: settle };
  return { ...shown, open, keep, answer, decline, container };
}
