/*
 * Shows classes in day sections, each row passing its class to onSelect when pressed. It loads
 * nothing itself: the data, loading state and failure all come from the caller.
 */
import { useTranslation } from '@/localization/LocalizationProvider';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLSeanceLine } from '../classes/PVLSeanceLine';
import { DaySectionList } from '../DaySectionList';
import type { DaySection } from '../toDaySections';

type LiveClassListProps = {
  /**
   * Goes only to the view shown for an empty list.
   */
  loading: boolean;
  data: DaySection<Seance>[];
  error: unknown;
  onRetry(): void;
  onSelect: (seance: Seance) => void;
};

/**
 * Defined outside the component so that its identity stays the same between renders and separators
 * are not remounted.
 */
const Separator = () => <PVLSeparator />;

/**
 * The rest props gather error and onRetry, which DaySectionList receives unchanged.
 */
export function LiveClassList({ loading, data, onSelect, ...failure }: LiveClassListProps) {
  const { localText } = useTranslation('LiveClassList');
  return (
    <DaySectionList
      {...failure}
      sections={data}
      renderRow={(item) => <PVLSeanceLine item={item} onPress={onSelect} />}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={
        <PVLEmptyListView
          icon="access-point-off"
          title={localText.noLiveToday}
          isLoading={loading}
        />
      }
    />
  );
}
