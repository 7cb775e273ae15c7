/*
 * Gives the account header the title of the club selection and passes the caller's
 * `modalAccountRef` on to it.
 */
import { AccountHeader, type AccountHeaderProps } from '@/features/account/info/AccountHeader';
import { useTranslation } from '@/localization/LocalizationProvider';

export function ClubSelectionHeader({ modalAccountRef }: AccountHeaderProps) {
  const { localText } = useTranslation('ClubSelectionHeader');
  return <AccountHeader title={localText.title} modalAccountRef={modalAccountRef} />;
}
