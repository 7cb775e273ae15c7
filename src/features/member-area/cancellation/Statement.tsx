/*
 * Lays out a full screen message with an icon, title and text centred in a scroll view, and the
 * caller's buttons below it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon, type PVLIconProps } from '@/ui/pvl/text/PVLIcon';
import { type LabelTag, PVLLabel } from '@/ui/pvl/text/PVLLabel';

type StatementProps = {
  icon: PVLIconProps;
  title: string;
  titleTag: LabelTag;
  text: string;
  /** The buttons at the foot. */
  children: ReactNode;
};

/** A screen that says one thing. */
export function Statement({ icon, title, titleTag, text, children }: StatementProps) {
  // An icon with a size of its own overrides the 64, since its props are spread later. The buttons
  // stay outside the scroll view, so a long text cannot push them out of reach.
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLIcon size={64} {...icon} />
        <PVLLabel tag={titleTag} headingLevel={1} textAlign="center">
          {title}
        </PVLLabel>
        <PVLLabel odd="t2" textAlign="center">
          {text}
        </PVLLabel>
      </ScrollView>
      <View style={styles.buttons}>{children}</View>
    </PVLScreen>
  );
}

/**
 * flexGrow lets short content be centred over the full height without capping longer content.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  buttons: { gap: 8, padding: 16 },
});
