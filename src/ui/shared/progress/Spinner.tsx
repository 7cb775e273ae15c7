import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';

/** The platform's activity indicator, with a name for screen readers. */
export function Spinner(props: ActivityIndicatorProps) {
  const { localText } = useTranslation('General');
  return <ActivityIndicator aria-label={localText.loading} {...props} />;
}
