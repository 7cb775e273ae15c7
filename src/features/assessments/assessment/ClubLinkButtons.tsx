/*
 * Lets the member open a link or document of the main club. A shared hook loads the list for the
 * current club and runs the choice: it shows the sheet, waits for an answer, then opens the
 * matching address. The two buttons differ in their request, their look and how they behave while
 * loading. Each must render the sheet with the returned ref, or a press has nothing to show.
 */
import { useRef } from 'react';
import type { RequestPair } from '@/app/http/QueryManager';
import { mapAnswer } from '@/app/loading/pending';
import { useAction } from '@/app/loading/useAction';
import { useLoad } from '@/app/loading/useLoad';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  type AttachedDocument,
  bilanBookinkLinks,
  reportSearch,
} from '@/stores/assessments/assessmentApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLButtonLabel, type NVLButtonLabelProps } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLModalOptions, type NVLModalOptionsHandle } from '@/ui/nvl/modal/NVLModalOptions';
import { openURL } from '@/ui/shared/links/openURL';

/** A list of the main club's links, and the sheet from which the member opens one. */
function useClubLinks(search: (clubId: string) => RequestPair<AttachedDocument[]>, title: string) {
  const { mainClubId } = useContextSession();
  // Without a main club there is no request and the list defaults to empty. The dependency makes a
  // change of club load anew.
  const { value: links = [], isLoading } = useLoad(
    () => (mainClubId ? search(mainClubId) : null),
    [mainClubId],
    { retriesOffline: true },
  );
  const sheetRef = useRef<NVLModalOptionsHandle>(null);
  const [choose] = useAction(async () => {
    const buttons = links.map(({ id, name }) => ({ id, title: name }));
    const chosenId = await sheetRef.current?.displayConfirm({ title, buttons });
    // The sheet returns an id, not an address. If the sheet isn't mounted the id is undefined, no
    // link matches, and nothing is opened.
    const url = links.find(({ id }) => id === chosenId)?.url;
    if (url) await openURL(url);
  });
  return { isEmpty: links.length === 0, isLoading, sheetRef, choose };
}

export function AttachedDocumentButton({ textStyle }: Pick<NVLButtonLabelProps, 'textStyle'>) {
  const { title } = useTranslation('AttachedDocumentButton').localText;
  const { isEmpty, isLoading, sheetRef, choose } = useClubLinks(reportSearch, title);
  // Keeps a disabled button in place during a first load; it is removed only when loading ends
  // without documents.
  if (isEmpty && !isLoading) return null;
  return (
    <>
      <NVLButtonLabel
        title={title}
        iconProps={{ name: 'paperclip' }}
        isDisabled={isLoading}
        textStyle={textStyle}
        onPress={() => choose()}
      />
      <NVLModalOptions ref={sheetRef} />
    </>
  );
}

/**
 * Maps title to name and link to url, the shape in which useClubLinks reads its entries.
 */
const searchLinks = (clubId: string) =>
  mapAnswer(bilanBookinkLinks(clubId), (links) =>
    links.map(({ id, title, link }) => ({ id, name: title, url: link })),
  );

export function BilanBookingLinksButton() {
  const { title } = useTranslation('BilanBookingLinksButton').localText;
  const { isEmpty, isLoading, sheetRef, choose } = useClubLinks(searchLinks, title);
  // Unlike the attachments, nothing is shown during a first load. The loading look therefore
  // appears only when links are already there.
  if (isEmpty) return null;
  return (
    <>
      <NVLButton title={title} isLoading={isLoading} onPress={choose} />
      <NVLModalOptions ref={sheetRef} />
    </>
  );
}
