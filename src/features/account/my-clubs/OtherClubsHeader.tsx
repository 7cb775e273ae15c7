/*
 * Lays out one line with a heading, the number of clubs against the limit and, at the end,
 * whatever the caller adds, such as a button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { fillString } from '@/localization/textFunctions';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { maximumNumberOfClub } from './memberClubs';

type OtherClubsHeaderProps = {
  localText: { otherClubs: string; clubCount: string };
  clubCount: number;
  /** Stands at the end of the line. */
  children?: ReactNode;
};

export const OtherClubsHeader = ({ localText, clubCount, children }: OtherClubsHeaderProps) => (
  <View style={styles.row}>
    <PVLLabel tag="s2" headingLevel={2} numberOfLines={1} style={styles.title}>
      {localText.otherClubs}
    </PVLLabel>
    <PVLLabel tag="b1" odd="t2" style={styles.count}>
      {fillString(localText.clubCount, [clubCount, maximumNumberOfClub])}
    </PVLLabel>
    {children}
  </View>
);

/**
 * The title may shrink and is cut to one line. The count never shrinks and takes the free width,
 * which pushes the children to the end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  title: { flexShrink: 1 },
  count: { flexGrow: 1, flexShrink: 0 },
});
