/*
 * Shows a club's external links as a column of link buttons under a separator and a heading. The
 * list comes straight from the club passed in, so the component loads nothing and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { asList } from '@/app/http/checkedQueries';
import { ButtonLabelLink } from '@/features/shared/ButtonLabelLink';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Club } from '@/stores/club/clubApi';
import { NVLSeparator } from '@/ui/nvl/surfaces/NVLSeparator';
import { NVLIcon } from '@/ui/nvl/text/NVLIcon';
import { NVLLabel } from '@/ui/nvl/text/NVLLabel';

export function ExternalLinksView({ clubInfo }: { clubInfo: Club }) {
  const { localText } = useTranslation('ExternalLinksView');
  const links = asList(clubInfo.externalLinks);
  // Returning here drops the separator and heading along with the buttons, so no lone title is
  // left. A link without an id is keyed by its address below, so two such links need different
  // addresses.
  if (links.length === 0) return null;
  return (
    <View style={styles.column}>
      <NVLSeparator />
      <View style={styles.header}>
        <NVLIcon name="information" size={24} themeShadeAlt="c3" />
        <NVLLabel headingLevel={2} style={styles.title}>
          {localText.labelAbout}
        </NVLLabel>
      </View>
      {links.map(({ id, title, link }) => (
        <ButtonLabelLink key={id ?? link} url={link} title={title} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8, paddingTop: 8 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 12, paddingBottom: 4 },
  title: { flexShrink: 1, fontSize: 14, fontWeight: 'bold' },
});
