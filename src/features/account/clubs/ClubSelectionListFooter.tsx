/*
 * Closes the club list in one of two ways: a message with a reset when a search has found nothing,
 * or else a prompt to search. The caller decides which through `isEmpty`, and `geolocation` only
 * changes the message's icon and title.
 */
import { StyleSheet, View } from 'react-native';
import type { Translations } from '@/localization/loadTranslations';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';

type ClubSelectionListFooterProps = {
  localText: Pick<
    Translations['ClubSelectionList'],
    'emptyList' | 'emptyListAroundMode' | 'emptyListSubtitle' | 'footerSearch'
  >;
  geolocation: boolean;
  /** A search has found nothing. */
  isEmpty: boolean;
  /**
   * Goes unused while the prompt is shown.
   */
  resetFilter?: () => void;
};

/** Says under the clubs how to find others. */
export function ClubSelectionListFooter({
  localText,
  geolocation,
  isEmpty,
  resetFilter,
}: ClubSelectionListFooterProps) {
  if (isEmpty) {
    return (
      <PVLEmptyListView
        icon={geolocation ? 'map-marker-off' : undefined}
        title={geolocation ? localText.emptyListAroundMode : localText.emptyList}
        subTitle={localText.emptyListSubtitle}
        resetFilter={resetFilter}
      />
    );
  }
  // Follows a list with clubs as well as an empty one that no search has caused.
  return (
    <View style={styles.prompt}>
      <PVLIcon name="magnify" size={42} odd="t2" />
      <PVLLabel tag="h5" odd="t2" textAlign="center">
        {localText.footerSearch}
      </PVLLabel>
    </View>
  );
}

const styles = StyleSheet.create({
  prompt: {
    alignItems: 'center',
    gap: 16,
    paddingTop: 72,
    paddingBottom: 32,
    paddingHorizontal: 24,
  },
});
