/*
 * Offers the club's booking links behind a button that opens a sheet of choices, after reshaping
 * the answer to suit useClubLinks.
 */
import { mapAnswer } from '@/app/http/mapAnswer';
import { useTranslation } from '@/localization/LocalizationProvider';
import { bilanBookinkLinks } from '@/stores/biometric/assessmentLinksApi';
import { NVLButton } from '@/ui/nvl/buttons/NVLButton';
import { NVLModalOptions } from '@/ui/nvl/modal/NVLModalOptions';
import { useClubLinks } from './useClubLinks';

/**
 * Gives the links the field names of the documents: { id, title: 'Paris', link } becomes { id,
 * name: 'Paris', url: link }.
 */
const searchLinks = (clubId: string) =>
  mapAnswer(bilanBookinkLinks(clubId), (links) =>
    links.map(({ id, title, link }) => ({ id, name: title, url: link })),
  );

export function BilanBookingLinksButton() {
  const { title } = useTranslation('BilanBookingLinksButton').localText;
  const { isEmpty, isLoading, sheetRef, choose } = useClubLinks(searchLinks, title);
  // Hidden during a first load too, so nothing appears and then vanishes for a club without links.
  if (isEmpty) return null;
  return (
    <>
      <NVLButton title={title} isLoading={isLoading} onPress={choose} />
      <NVLModalOptions ref={sheetRef} />
    </>
  );
}
