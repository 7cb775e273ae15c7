import { useTranslation } from '@/localization/LocalizationProvider';
import { reportSearch } from '@/stores/biometric/assessmentLinksApi';
import { NVLButtonLabel } from '@/ui/nvl/buttons/NVLButtonLabel';
import { NVLModalOptions } from '@/ui/nvl/modal/NVLModalOptions';
import { useClubLinks } from './useClubLinks';

export function AttachedDocumentButton() {
  const { title } = useTranslation('AttachedDocumentButton').localText;
  const { isEmpty, isLoading, sheetRef, choose } = useClubLinks(reportSearch, title);
  if (isEmpty && !isLoading) return null;
  return (
    <>
      <NVLButtonLabel
        title={title}
        iconProps={{ name: 'paperclip' }}
        isDisabled={isLoading}
        onPress={() => choose()}
      />
      <NVLModalOptions ref={sheetRef} />
    </>
  );
}
