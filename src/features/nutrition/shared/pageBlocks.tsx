/*
 * Draws the building blocks of a page purely from their props. The blocks keep no state and do not
 * use one another, but they share the style sheet at the end, so a changed entry there reaches
 * whichever blocks name it. Control flows back to the caller in one place, the press on a row's
 * link.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { Touchable } from '@/ui/shared/touch/Touchable';

type SectionProps = { title: string; children?: ReactNode };

/** A block of a long page under its centred title. */
export const Section = ({ title, children }: SectionProps) => (
  <View style={styles.section}>
    <PVLLabel tag="h5" odd="t2" textAlign="center">
      {title}
    </PVLLabel>
    {children}
  </View>
);

type RowHeaderProps = { title: string; link: string; onPress(): void };

/** The title of a row of cards, with the link to all of them. */
export const RowHeader = ({ title, link, onPress }: RowHeaderProps) => (
  <View style={styles.row}>
    <PVLLabel tag="h5" flex={1}>
      {title}
    </PVLLabel>
    <Touchable aria-label={`${link}, ${title}`} onPress={onPress} style={styles.link}>
      <PVLLabel tag="b2">{link}</PVLLabel>
    </Touchable>
  </View>
);

type IconBlockProps = { icon: string; iconSize: number; title: string; body: string };

export const IconBlock = ({ icon, iconSize, title, body }: IconBlockProps) => (
  <View style={styles.block}>
    <PVLIcon name={icon} size={iconSize} themeShadeAlt="nutrition.lime" />
    <PVLLabel tag="s1" textAlign="center">
      {title}
    </PVLLabel>
    <PVLLabel odd="t2" textAlign="center">
      {body}
    </PVLLabel>
  </View>
);

/**
 * Without `iconSize` the icon receives undefined, and its own default decides.
 */
type CheckListProps = { texts: readonly string[]; iconSize?: number };

/**
 * Each text is also its row's React key, so the texts of one list must differ from each other. An
 * empty array leaves an empty view.
 */
export const CheckList = ({ texts, iconSize }: CheckListProps) => (
  <View style={styles.list}>
    {texts.map((text) => (
      <View key={text} style={styles.checkRow}>
        <PVLIcon name="check" size={iconSize} themeShadeAlt="ms" />
        <PVLLabel tag="b3">{text}</PVLLabel>
      </View>
    ))}
  </View>
);

/**
 * `list` shrinks to its widest row and is centred as a whole, so the check marks stay aligned on
 * the left; `maxWidth` stops it at the parent's width.
 */
const styles = StyleSheet.create({
  section: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'baseline', paddingLeft: 16 },
  link: { paddingVertical: 12, paddingHorizontal: 16 },
  block: { alignItems: 'center', gap: 4 },
  list: { alignSelf: 'center', maxWidth: '100%', gap: 12 },
  checkRow: { flexDirection: 'row', alignItems: 'center', gap: 12 },
});
