/*
 * Fixes the icon and the translated title of the floating button, and leaves the press handler and
 * badge number to the caller.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLFloatBottomButton, type NVLFloatBottomButtonProps } from './NVLFloatBottomButton';

export function NVLFilterButton(props: Pick<NVLFloatBottomButtonProps, 'onPress' | 'badgeNumber'>) {
  const { localText } = useTranslation('NVLFilterButton');
  return (
    <NVLFloatBottomButton {...props} iconName="tune-vertical" title={localText.filterButton} />
  );
}
