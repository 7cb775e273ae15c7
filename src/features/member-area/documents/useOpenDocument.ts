/*
 * Binds the current club to a kind's download, so that callers pass just a `fileId`, and takes the
 * error text from that kind's section.
 */
import { useOpenPdf } from '@/features/shared/useOpenPdf';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useClubId } from '../common/useClubId';
import type { DocumentKind } from './documentKinds';

export function useOpenDocument({ section, download }: DocumentKind) {
  const { localText } = useTranslation(section);
  const clubId = useClubId();
  return useOpenPdf((fileId: string) => download(clubId, fileId), localText.downloadError);
}
