import { usePromiseDialog } from './promiseDialog';

/** A promise dialog that only informs: it resolves however the member closes it. */
export function useAlertDialog<Options extends object>() {
  const { open, keep, ...dialog } = usePromiseDialog<Options>();
  return {
    ...dialog,
    open: (options?: Partial<Options>): Promise<void> => {
      const closed = open(options);
      keep();
      return closed;
    },
  };
}
