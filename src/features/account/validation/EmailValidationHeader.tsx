/*
 * Puts the account header, with a translated title, into the shared form column and passes the
 * modal's ref through untouched.
 */
import { View } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { formColumn } from '@/ui/shared/layout/formColumn';
import { AccountHeader, type AccountHeaderProps } from '../info/AccountHeader';

export function EmailValidationHeader({ modalAccountRef }: AccountHeaderProps) {
  const { localText } = useTranslation('EmailValidationHeader');
  return (
    <View style={formColumn}>
      <AccountHeader title={localText.title} modalAccountRef={modalAccountRef} />
    </View>
  );
}
