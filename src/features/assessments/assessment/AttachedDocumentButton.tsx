/*
 * Offers the club's documents behind a paperclip button, with useClubLinks supplying the list, the
 * loading state and the action that opens the sheet.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { reportSearch } from '@/stores/biometric/assessmentLinksApi';
import { NVLButtonLabel, type NVLButtonLabelProps } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLModalOptions } from '@/ui/nvl/modal/NVLModalOptions';
import { useClubLinks } from './useClubLinks';

export function AttachedDocumentButton({ textStyle }: Pick<NVLButtonLabelProps, 'textStyle'>) {
  const { title } = useTranslation('AttachedDocumentButton').localText;
  const { isEmpty, isLoading, sheetRef, choose } = useClubLinks(reportSearch, title);
  // During a first load the list is still empty, yet the button stays, disabled. It goes once
  // loading has ended with nothing to offer.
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
