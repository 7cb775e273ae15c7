/*
 * Keeps the search text for the list of workout reports in a context, with `useFilters` handling
 * changes and resets.
 */
import { useState } from 'react';
import { useFilters } from '@/stores/filter/useFilters';
import { createProvider } from '@/stores/slot/createProvider';

type WorkoutReportFilterSetting = { workoutReportTextField?: string };

/**
 * Nothing here depends on the club or on loaded data, so one constant outside the hook serves
 * every render.
 */
const dataLists = { workoutReportTextField: 'SearchTextField' } as const;
const noFilter: WorkoutReportFilterSetting = {};

export const [WorkoutReportFilterSettingProvider, useContextWorkoutReportFilter] = createProvider(
  function useWorkoutReportFilter() {
    const { filterSetting, setFilterValue, resetFilter } = useFilters(
      'WorkoutReportFilterSettingProvider',
      dataLists,
      noFilter,
      useState(noFilter),
    );
    return { dataLists, filter: filterSetting, setFilterValue, resetFilter };
  },
);
