import type { ReactElement, ReactNode } from 'react';
import {
  Platform,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

type PinnedSection = { key: string; title: ReactElement; content: ReactNode };

type PinnedSectionsProps = Omit<ScrollViewProps, 'children' | 'stickyHeaderIndices'> & {
  header?: ReactElement;
  sections: PinnedSection[];
  footer?: ReactElement;
};

/**
 * Sections whose titles stay at the top until the next one pushes them away. All is rendered at
 * once: for few rows, which may keep a state of their own.
 */
export function PinnedSections({ header, sections, footer, ...scroll }: PinnedSectionsProps) {
  const before = header ? 1 : 0;
  // A browser pins a title inside of its box. In a common one the titles would cover each other.
  const isBoxed = Platform.OS === 'web';
  return (
    <ScrollView
      {...scroll}
      stickyHeaderIndices={isBoxed ? undefined : sections.map((_, place) => before + 2 * place)}
    >
      {header}
      {sections.flatMap(({ key, title, content }) =>
        isBoxed ? (
          <View key={key}>
            <View style={styles.pinned}>{title}</View>
            {content}
          </View>
        ) : (
          [<View key={`title-${key}`}>{title}</View>, <View key={key}>{content}</View>]
        ),
      )}
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pinned: { position: 'sticky' as ViewStyle['position'], top: 0, zIndex: 1 },
});
