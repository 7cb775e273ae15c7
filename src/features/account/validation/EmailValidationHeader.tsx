import { useTranslation } from '@/localization/LocalizationProvider';
import { AccountHeader, type AccountHeaderProps } from '../info/AccountHeader';

export function EmailValidationHeader({ modalAccountRef }: AccountHeaderProps) {
  const { localText } = useTranslation('EmailValidationHeader');
  return <AccountHeader title={localText.title} modalAccountRef={modalAccountRef} />;
}
