/*
 * Loads the main club's links through the given `search` and lets the member pick one from a
 * sheet. The caller has to render the sheet with `sheetRef`, or `choose` has nothing to show.
 */
import { useRef } from 'react';
import type { RequestPair } from '@/app/http/QueryManager';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session/session';
import type { AttachedDocument } from '@/stores/biometric/assessmentLinksApi';
import type { NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { openURL } from '@/ui/shared/links/openURL';

/** A list of the main club's links, and the sheet from which the member opens one. */
export function useClubLinks(
  search: (clubId: string) => RequestPair<AttachedDocument[]>,
  title: string,
) {
  const { mainClubId } = useContextSession();
  const { value: links = [], isLoading } = useLoad(
    () => (mainClubId ? search(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const sheetRef = useRef<NVLModalOptionsHandle>(null);
  const [choose] = useAction(async () => {
    const buttons = links.map(({ id, name }) => ({ id, title: name }));
    const chosenId = await sheetRef.current?.displayConfirm({ title, buttons });
    // An answer that matches no link leaves the address undefined, and nothing opens.
    const url = links.find(({ id }) => id === chosenId)?.url;
    if (url) await openURL(url);
  });
  // `isEmpty` is also true before the first answer, so read it together with `isLoading`.
  return { isEmpty: links.length === 0, isLoading, sheetRef, choose };
}
