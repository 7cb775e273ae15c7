/*
 * Gives `PVLInputText` a fixed search look, with the translated placeholder doubling as its
 * accessible name. The fixed props follow the spread, so they hold whatever a caller passes.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLInputText, type PVLInputTextProps } from './PVLInputText';

type PVLInputTextSearchProps = Pick<
  PVLInputTextProps,
  'ref' | 'value' | 'defaultValue' | 'onChangeText' | 'disabled' | 'style'
>;

export function PVLInputTextSearch(props: PVLInputTextSearchProps) {
  const { localText } = useTranslation('PVLInputTextSearch');
  return (
    <PVLInputText
      {...props}
      size="s"
      themeShade="s2"
      themeShadeBorder="b1"
      iconL={{ name: 'magnify', odd: 't2' }}
      placeholder={localText.placeholder}
      aria-label={localText.placeholder}
      returnKeyType="search"
    />
  );
}
