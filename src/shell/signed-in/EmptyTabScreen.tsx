/*
 * Fills a whole tab with a centred icon, title and subtitle. The caller picks the icon and the
 * title, while the subtitle is the same for each caller and comes from the translations.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import type { PVLIcon } from '@/ui/pvl/text/PVLIcon';

/**
 * The name type is read off PVLIcon's props, so an icon it does not know fails to compile.
 */
type EmptyTabScreenProps = { icon: ComponentProps<typeof PVLIcon>['name']; title: string };

/** Stands in a tab to which no screen belongs. */
export function EmptyTabScreen({ icon, title }: EmptyTabScreenProps) {
  const { localText } = useTranslation('NutritionDietWidget');
  return (
    <PVLScreen themeShade="s1" style={styles.screen}>
      <PVLEmptyListView icon={icon} title={title} subTitle={localText.dietStateUnavailable} />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({ screen: { justifyContent: 'center' } });
