import { useEffect, useState } from 'react';
import { createSharedValue } from '@/app/events';
import type { QueryOptions, RequestPair } from '@/app/http/QueryManager';
import { isCalledOff } from '@/app/loading/pending';
import { afterSaves, inTurn } from '@/app/loading/requestTurns';
import { useTranslation } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';
import { insist } from './insist';

/** What the screen gives to the record that it holds. */
export type Holder = {
  registerAbort: RegisterAbort;
  /** A save has failed. */
  onFailure(): void;
  /** Something is saved but could not be read. For a screen that shows only what it has read. */
  onUnread?(error: unknown): void;
};

type Source<T> = {
  read(id: string, options: QueryOptions): RequestPair<T>;
  /** What is held after a read: the response, unless this keeps something of the former copy. */
  accept?(response: T, held: T): T;
};

/**
 * The workout or report on screen, with its saves. A member who ticks a series and at once adds
 * another makes three requests, one after the other:
 *
 * 1. `saveInBackground` sends the tick, and the screen stays usable.
 * 2. `save` covers the screen and sends the new series when the tick has its response.
 * 3. With no other save waiting, the record is read again: now the screen shows the new series.
 *
 * Saves go on when the member leaves. Only the read is aborted.
 */
export function createHeldRecord<T extends { id: string }>(
  initial: T,
  { read, accept = (response) => response }: Source<T>,
  { registerAbort, onFailure, onUnread = () => {} }: Holder,
) {
  const { id } = initial;
  const record = createSharedValue(initial);
  const busyCount = createSharedValue(0);
  /** The server may hold a change that no read has brought yet. */
  let isBehind = false;
  let failedCount = 0;

  async function whileBusy<Result>(work: () => Promise<Result>): Promise<Result> {
    busyCount.set(busyCount.get() + 1);
    return work().finally(() => busyCount.set(busyCount.get() - 1));
  }

  function reportFailure(error: unknown): false {
    if (!isCalledOff(error)) onFailure();
    return false;
  }

  const sendInTurn = (send: () => Promise<unknown>) =>
    inTurn(id, () =>
      send().catch((error) => {
        // A request whose response was lost has been applied all the same.
        isBehind = true;
        failedCount += 1;
        throw error;
      }),
    );

  /** A save may depend on what the server holds: then this read goes on when the member leaves. */
  async function readAgain(send = (options: QueryOptions) => read(id, options)[0]): Promise<T> {
    const response = await insist(send);
    record.set(accept(response, record.get()));
    isBehind = false;
    return record.get();
  }

  async function readUntilLeft(options: QueryOptions): Promise<T> {
    const [response, request] = read(id, options);
    const registration = registerAbort(() => request.abort());
    return response.finally(registration.remove);
  }

  const catchUpAfterSaves = () =>
    afterSaves(id, async () => {
      if (isBehind) await readAgain(readUntilLeft);
    });

  return {
    record,
    busyCount,
    /** How many saves have failed so far. */
    countFailed: () => failedCount,
    isBehind: () => isBehind,
    /** Called with each request that changes what only a read can bring. */
    markBehind: () => {
      isBehind = true;
    },
    readAgain,
    whileBusy,
    reportFailure,

    /** Covers the screen, sends, then reads again. Resolves with whether the server accepted it. */
    save: (send: () => Promise<unknown>, { noFetch = false } = {}): Promise<boolean> =>
      whileBusy(async () => {
        const isSaved = await sendInTurn(send).then(() => true, reportFailure);
        if (isSaved && !noFetch) await catchUpAfterSaves().catch(onUnread);
        return isSaved;
      }),

    /** A save that leaves the screen usable and needs no read of its own. Rejects when it fails. */
    async saveInBackground(send: () => Promise<unknown>): Promise<void> {
      await sendInTurn(send).catch((error) => {
        reportFailure(error);
        throw error;
      });
      if (isBehind) catchUpAfterSaves().catch(() => {});
    },
  };
}

/** Ties a record's reads to this component. A failed save is announced even after it has gone. */
export function useHolder(): Holder {
  const { saveFailure } = useTranslation('General').localText;
  const [registerAbort] = useQueryController();
  return { registerAbort, onFailure: () => void showToast(saveFailure) };
}

type Abort = () => void;

type RegisterAbort = (abort: Abort) => { update(abort: Abort): void; remove(): void };

function createQueryController() {
  const aborts = new Map<symbol, Abort>();
  let isUnmounted = false;

  const registerAbort: RegisterAbort = (abort) => {
    const key = Symbol();
    const update = (next: Abort) => (isUnmounted ? next() : void aborts.set(key, next));
    update(abort);
    return { update, remove: () => void aborts.delete(key) };
  };

  const mount = () => {
    isUnmounted = false;
    return () => {
      isUnmounted = true;
      for (const abort of aborts.values()) abort();
      aborts.clear();
    };
  };
  return { registerAbort, mount };
}

/** Aborts the registered requests when the component unmounts, and later ones at once. */
function useQueryController(): [RegisterAbort] {
  const [{ registerAbort, mount }] = useState(createQueryController);
  useEffect(mount, [mount]);
  return [registerAbort];
}
