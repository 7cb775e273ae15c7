/*
 * Shows list components: a filter header over a long list, empty and loading views, a draggable
 * list, collapsible panels and load results. The filtered list is the one with real data flow: the
 * header writes choices into a setting object, the rows are derived from that object on each
 * render, and their count goes back to the header. Most other states pass fixed props and empty
 * handlers, so they show an appearance without doing any work.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import type {
  FilterBehavior,
  FilterDataLists,
  FilterSetting,
} from '@/ui/pvl/filter/FilterBehavior';
import { PVLFilterHeader } from '@/ui/pvl/filter/PVLFilterHeader';
import { PVLDraggableFlatList } from '@/ui/pvl/lists/PVLDraggableFlatList';
import { PVLEmptyListView } from '@/ui/pvl/lists/PVLEmptyListView';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { PVLSettingsList } from '@/ui/pvl/lists/PVLSettingsList';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { Collapsible } from '@/ui/pvl/surfaces/Collapsible';
import { PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import type { Topic } from '../Topic';

const long = 'Functional training for beginners and for those who come back after a break';
const exercises = Array.from({ length: 2000 }, (_, place) => `Exercise ${place + 1}`);
const filterNames = { name: 'Name', coach: 'Coach', live: 'Live', level: 'Level' };
const load = { isRetrying: false, isReloading: false, reload() {} };
/**
 * React Native's fetch rejects with this class and message when a request fails at network level.
 * The other error states use a plain string instead.
 */
const offline = new TypeError('Network request failed');

/**
 * The const assertion keeps 'boolean' and 'SearchTextField' as literal types, while satisfies
 * still checks the shape. The keys must agree with those in filterNames and in a setting, and a
 * choice is stored by id, as in level: ['Easy'].
 */
const filters = {
  name: 'SearchTextField',
  coach: ['Ana', 'Leo', 'Maximilian Featherstonehaugh'].map((name) => ({ id: name, name })),
  live: 'boolean',
  level: ['Easy', 'Medium', 'Hard'].map((name) => ({ id: name, name })),
} as const satisfies FilterDataLists;

type ExerciseListProps = {
  dataList?: FilterDataLists;
  behaviors?: { [key: string]: FilterBehavior };
  setting?: FilterSetting;
};

/**
 * setting is read only as the initial state, so passing another one to a mounted list changes
 * nothing. Without a dataList the full set of filters is offered.
 */
function ExerciseList({ dataList = filters, behaviors, setting = {} }: ExerciseListProps) {
  const [filterSetting, setFilterSetting] = useState<FilterSetting>(setting);
  const search = String(filterSetting.name ?? '').toLowerCase();
  // Only the name filter narrows the rows; coach, live and level are just kept for the header.
  // Matching is by substring without regard to case: 'exercise 20' finds 20, 200 to 209 and 2000,
  // twelve rows, and an empty search finds all 2000.
  const found = exercises.filter((name) => name.toLowerCase().includes(search));
  // Goes back to no filters, not to the setting prop. After 'swimming' has found nothing, a reset
  // from the header or the empty view brings back the whole list.
  const reset = () => setFilterSetting({});
  return (
    <PVLScreen>
      <PVLFilterHeader
        contentCount={found.length}
        dataList={dataList}
        itemLocalText={filterNames}
        itemBehaviors={behaviors}
        filterSetting={filterSetting}
        setFilterSettingValue={(key, value) => {
          // An empty array is truthy, so it needs its own test. Removing the last level yields []
          // and switching live off yields false; both are stored as undefined, as is an empty
          // search text, so an unused filter has one form.
          const isEmpty = !value || (Array.isArray(value) && value.length === 0);
          setFilterSetting({ ...filterSetting, [key]: isEmpty ? undefined : value });
        }}
        resetFilterSetting={reset}
      />
      <FlashList
        data={found}
        maintainVisibleContentPosition={{ disabled: true }}
        renderItem={({ item }) => (
          <PVLTouchableSurface themeShade="s1" style={{ padding: 16 }}>
            <PVLLabel tag="b2">{item}</PVLLabel>
            <PVLLabel odd="t2">Legs, back</PVLLabel>
          </PVLTouchableSurface>
        )}
        ListEmptyComponent={
          <PVLEmptyListView icon="magnify" title="No exercise" resetFilter={reset} />
        }
      />
    </PVLScreen>
  );
}

/**
 * The rows are passed to the wrapper in both phases, so hiding or covering them is left to it. The
 * button stands outside the wrapper and its title names the next phase, not the current one.
 */
function Reloading() {
  const [isLoading, setIsLoading] = useState(true);
  return (
    <>
      <PVLLoaderWrapper isLoading={isLoading}>
        {['Yoga', 'Boxing', 'Cycling'].map((name) => (
          <PVLTouchableSurface key={name} themeShade="s1" style={{ padding: 16 }}>
            <PVLLabel>{name}</PVLLabel>
          </PVLTouchableSurface>
        ))}
      </PVLLoaderWrapper>
      <PVLButton
        title={isLoading ? 'Finish loading' : 'Load again'}
        onPress={() => setIsLoading(!isLoading)}
      />
    </>
  );
}

/**
 * Each text becomes both value and label of a draggable row, so two equal texts would give two
 * rows the same value.
 */
const tasks = ['Squats', 'Rowing', long, 'Plank', 'Stretching'];

export const lists: Topic = {
  title: 'Lists',
  examples: [
    {
      name: 'PVLFilterHeader',
      isScreen: true,
      states: {
        'Over 2,000 rows': () => <ExerciseList />,
        'Filtered, choices in the bar': () => (
          <ExerciseList
            behaviors={{
              level: { renderInline: true, limit: 1 },
              live: { icon: 'access-point' },
            }}
            setting={{ level: ['Easy'], live: true }}
          />
        ),
        'Nothing found': () => <ExerciseList setting={{ name: 'swimming' }} />,
        'Chips alone': () => <ExerciseList dataList={{ live: 'boolean', coach: filters.coach }} />,
      },
    },
    {
      name: 'PVLEmptyListView',
      states: {
        Loading: () => <PVLEmptyListView isLoading />,
        'With filters': () => (
          <PVLEmptyListView
            icon="calendar-remove"
            title="No class on this day"
            subTitle="Look at another day, or clear your filters."
            resetFilter={() => {}}
          />
        ),
        'Title alone': () => <PVLEmptyListView title="This class is over" />,
        Long: () => <PVLEmptyListView icon="dumbbell" title={long} subTitle={long} />,
      },
    },
    {
      name: 'PVLSettingsList',
      states: {
        Plain: () => (
          <PVLSettingsList
            items={[
              { label: 'Theme', selectedValue: 'Light', onPress: () => {} },
              { label: 'Version', selectedValue: '1.0', iconRight: false },
            ]}
          />
        ),
      },
    },
    { name: 'PVLLoaderWrapper', states: { Switched: Reloading } },
    {
      name: 'PVLSectionListHeader',
      states: {
        Plain: () => <PVLSectionListHeader title="Monday 15 June" />,
        'On a grey list': () => <PVLSectionListHeader title={long} themeShade="s2" />,
      },
    },
    {
      name: 'PVLDraggableFlatList',
      states: {
        'Drag a row, or press an arrow key on it': () => (
          <PVLDraggableFlatList
            initialData={tasks.map((label) => ({ value: label, label }))}
            onDataChange={() => {}}
          />
        ),
      },
    },
    {
      name: 'Collapsible',
      states: {
        Folded: () => (
          <Collapsible headerElement={<PVLLabel tag="b2">Opening hours</PVLLabel>}>
            <PVLLabel>Every day from 6 to 23 o’clock</PVLLabel>
          </Collapsible>
        ),
        Open: () => (
          <Collapsible initialExpanded headerElement={<PVLLabel tag="b2">{long}</PVLLabel>}>
            <PVLLabel>{long}</PVLLabel>
          </Collapsible>
        ),
      },
    },
    {
      name: 'LoadState',
      states: {
        Waiting: () => <LoadState load={load} />,
        // The overrides must follow the spread; placed before it, isRetrying: true would be
        // replaced by the false in load.
        Offline: () => <LoadState load={{ ...load, error: offline, isRetrying: true }} />,
        Failed: () => <LoadState load={{ ...load, error: 'refused' }} wayOut={{ onPress() {} }} />,
        'In a card': () => <LoadState as="card" load={{ ...load, error: 'refused' }} />,
        'A line': () => <LoadState as="line" load={{ ...load, error: 'refused' }} />,
      },
    },
  ],
};
