import type { StackNavigationOptions } from '@react-navigation/stack';

/** A header without a title. An empty title would be an empty heading for screen readers. */
export const untitled: StackNavigationOptions = {
  title: '',
  headerTitle: () => null,
  // With its usual share of the header, Android cuts the ticket count.
  headerRightContainerStyle: { flexBasis: 'auto' },
};
