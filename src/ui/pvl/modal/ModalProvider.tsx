import { createContext, type ReactNode, Suspense, useEffect, useState } from 'react';
import { useProvided } from '@/app/contexts';
import { runAfterInteractions } from '@/platform/afterInteractions';
import { LayerHost } from '@/ui/shared/modal/LayerHost';
import { lazyComponent } from '@/ui/shared/progress/lazyComponent';
import type { ModalContext } from './dialogs';

const MessageDialogs = lazyComponent(async () => (await import('./dialogs')).MessageDialogs);
const SheetDialogs = lazyComponent(async () => (await import('./dialogs')).SheetDialogs);

export type { ModalContext };

const functionNames = [
  'displayActions',
  'displayAlert',
  'displayButtons',
  'displayChoice',
  'displayConfirm',
  'displayConfirmStrict',
  'displayEditDuration',
  'displayEditText',
  'displayFilter',
  'displayInfo',
  'displaySelect',
  'displaySelectDate',
  'displaySelectItems',
  'displaySortItems',
] as const satisfies readonly (keyof ModalContext)[];

type Display = (options?: object) => Promise<unknown>;

function createModalService() {
  const dialogs: { [name in keyof ModalContext]?: Display } = {};
  /** Calls that came before their dialog had been loaded. */
  const waiting = new Set<() => void>();
  const attach = (handle: object | null) => {
    Object.assign(dialogs, handle);
    for (const tryAgain of [...waiting]) tryAgain();
  };

  const waitFor = (name: keyof ModalContext) =>
    new Promise<Display>((resolve) => {
      const tryAgain = () => {
        const display = dialogs[name];
        if (!display) return;
        waiting.delete(tryAgain);
        resolve(display);
      };
      waiting.add(tryAgain);
    });

  // Screens may hold a function for as long as the provider lives.
  const functions = functionNames.map((name): [string, Display] => [
    name,
    (options) => dialogs[name]?.(options) ?? waitFor(name).then((display) => display(options)),
  ]);
  return { attach, modals: Object.fromEntries(functions) as ModalContext };
}

const Context = createContext<ModalContext | null>(null);

/** The dialogs of the nearest provider. There is one above every screen. */
export const useContextModal = () => useProvided(Context);

/**
 * Holds one dialog of each kind, and renders all sheets and overlays that are opened below it. The
 * dialogs are loaded behind the first screen, which has no use for them yet.
 */
export function ModalProvider({ children }: { children?: ReactNode }) {
  const [{ attach, modals }] = useState(createModalService);
  const [hasDialogs, setHasDialogs] = useState(false);
  useEffect(() => runAfterInteractions(() => setHasDialogs(true)), []);
  return (
    <Context value={modals}>
      <LayerHost>
        <Suspense>{hasDialogs ? <MessageDialogs attach={attach} /> : null}</Suspense>
        <LayerHost>
          <Suspense>{hasDialogs ? <SheetDialogs attach={attach} /> : null}</Suspense>
          {children}
        </LayerHost>
      </LayerHost>
    </Context>
  );
}
