/*
 * Connects the planning filter settings to the shared filter header and adds special behaviour for
 * the club filter alone. Values, choices and setters all come from the settings context, so this
 * component keeps no state.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useContextSession } from '@/app/session/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextPlanningFilterSetting } from '@/stores/seance/PlanningFilterSettingProvider';
import { limitClubSelection } from '@/stores/seance/planningSettings';
import type { FilterBehavior } from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { BundleAddClientButton } from './BundleAddClientButton';

type PlanningFilterHeaderProps = { contentCount: number; style?: StyleProp<ViewStyle> };

export function PlanningFilterHeader({ contentCount, style }: PlanningFilterHeaderProps) {
  const { localText } = useTranslation('PlanningFilterHeader');
  const { mainClubId } = useContextSession();
  const filters = useContextPlanningFilterSetting();

  // With main club 'a', the selection ['a'] is inactive, while ['a', 'b'], ['b'] and an empty list
  // count as active; a value that is no array does not. The default is that same main club, so a
  // reset leaves the filter inactive.
  const club: FilterBehavior = {
    // The main club alone is no filter.
    isActive: (ids) => Array.isArray(ids) && !(ids.length === 1 && ids[0] === mainClubId),
    defaultValue: mainClubId ? [mainClubId] : [],
    limit: limitClubSelection,
    headerElement: <BundleAddClientButton />,
  };
  return (
    <PVLFilterHeader
      contentCount={contentCount}
      dataList={filters.dataLists}
      itemBehaviors={{ club }}
      itemLocalText={localText}
      filterSetting={filters.filterSetting}
      setFilterSettingValue={filters.setPlanningFilterSettingValue}
      resetFilterSetting={filters.resetPlanningFilterSetting}
      style={style}
    />
  );
}
