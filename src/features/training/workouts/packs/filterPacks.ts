import { sortDate } from '@/localization/sortDate';
import { hasMatch } from '@/localization/textFunctions';
import type { WorkoutPackFilterSetting } from '@/stores/workout-pack/WorkoutPackFilterSettingProvider';
import type { WorkoutPack } from '@/stores/workout-pack/workoutPackApi';
import { allows, allowsAny } from '../../shared/filterRules';

/** The packs that meet every active criterion, the last updated first. */
export const filterPacks = (
  packs: WorkoutPack[],
  setting: WorkoutPackFilterSetting,
  favoriteIds: readonly string[],
): WorkoutPack[] =>
  packs
    .filter(
      (pack) =>
        (!setting.workoutPackTextField || hasMatch(setting.workoutPackTextField, pack.name)) &&
        (!setting.workoutPackFavorite || favoriteIds.includes(pack.id)) &&
        (!setting.workoutPackShared || pack.isShared) &&
        allows(setting.workoutPackDifficultyList, pack.difficulty) &&
        allowsAny(setting.workoutPackTagsList, pack.tags),
    )
    .sort((a, b) => sortDate(a.updatedAt ?? '', b.updatedAt ?? ''));
