/*
 * Shows one exercise in three tabs, with a button below them that adds a set. The provider wraps
 * the title, the tabs and the button, so they mount once the exercise is loaded and read it from
 * one context. A pressed set or button calls an action of that context, which saves and reloads,
 * and the new data reaches the tabs through the same context. Each action is wrapped in a hook
 * that reports whether it is running, and this drives the loaders.
 */
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { type ReactElement, useLayoutEffect } from 'react';
import { ScrollView, SectionList, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { openRoute } from '@/app/navigation/openRoute';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ExerciseProvider } from '@/stores/training/exerciseApi';
import { tabButtonOptionsPVL } from '@/ui/navigation/tabOptions';
import { useCloseOnClubChange } from '@/ui/navigation/useCloseOnClubChange';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { PVLActionBarButtonFavorite } from '@/ui/pvl/buttons/PVLActionBarButtonFavorite';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLSectionListHeader } from '@/ui/pvl/lists/PVLSectionListHeader';
import { PVLVideoThumbnail } from '@/ui/pvl/pictures/PVLVideoThumbnail';
import { PVLLoaderWrapper } from '@/ui/pvl/progress/PVLProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLSeparator, PVLTouchableSurface } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { type PVLShade, useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { ExerciseDetailInstructions } from '../../shared/ExerciseDetailInstructions';
import { ExerciseFormatDetail } from '../../shared/series/ExerciseFormatDetail';
import { ExerciseFormatLine, ExerciseReportLast } from '../../shared/sets/ExerciseReportLast';
import {
  type ExerciseReportDataType,
  groupByDay,
  type LoggedSet,
} from '../../shared/sets/reportList';
import { useTrainingFavorite } from '../../shared/TrainingFavoriteButton';
import { ExerciseDetailProvider, useContextExerciseDetail } from './ExerciseDetailProvider';
import { ExerciseReportChart } from './ExerciseReportChart';

/**
 * Created once, outside the components: a navigator made during a render would be a new component
 * type each time, and the tabs would lose their state.
 */
const Tab = createMaterialTopTabNavigator();

/**
 * The route's parameters are the identity of the exercise and go to the provider as they are, so
 * whatever opens this screen decides where the exercise is looked up.
 */
export function ExerciseDetailScreen({ route, navigation }: ScreenProps<'ExerciseDetailScreen'>) {
  useCloseOnClubChange();
  const { localText } = useTranslation('ExerciseDetailScreen');
  const { modeTheme, palette } = useContextTheme();
  return (
    <PVLScreen themeShade="s1">
      <ExerciseDetailProvider identity={route.params}>
        <ExerciseDetailNavHeader navigation={navigation} />
        <Tab.Navigator
          initialRouteName="brief"
          backBehavior="none"
          {...tabButtonOptionsPVL(modeTheme, palette)}
        >
          <Tab.Screen
            name="brief"
            component={ExerciseDetailTabBriefScreen}
            options={{ title: localText.briefTitle }}
          />
          <Tab.Screen
            name="report"
            component={ExerciseDetailTabReportScreen}
            options={{ title: localText.reportTitle }}
          />
          <Tab.Screen
            name="info"
            component={ExerciseDetailTabInfoScreen}
            options={{ title: localText.infoTitle }}
          />
        </Tab.Navigator>
        <PVLScreenFoot>
          <ExerciseReportAddButton />
        </PVLScreenFoot>
      </ExerciseDetailProvider>
    </PVLScreen>
  );
}

/** Titles the screen with the exercise's name. */
function ExerciseDetailNavHeader({
  navigation,
}: Pick<ScreenProps<'ExerciseDetailScreen'>, 'navigation'>) {
  const { localText } = useTranslation('ExerciseStack');
  const title = useContextExerciseDetail().exerciseData.name || localText.titleDetail;
  // A layout effect runs before the frame is painted, so the title is set along with the first
  // view of the exercise. It runs again when a reload brings another name.
  useLayoutEffect(() => navigation.setOptions({ title }), [navigation, title]);
  return null;
}

/**
 * The navigator mounts the tabs by component and gives them no exercise, which is why each tab
 * reads the context instead of taking props.
 */
function ExerciseDetailTabBriefScreen() {
  const { exerciseData, exerciseReportData, displayPictures } = useContextExerciseDetail();
  const { exerciseId, info, videoLink, provider } = exerciseData;
  // The chart and the last sets get the same list, so both follow a reload together.
  return (
    <ScrollView contentContainerStyle={[styles.tab, styles.brief]}>
      <View style={styles.head}>
        <PVLVideoThumbnail disabled pictures={displayPictures} videoUrl={videoLink} />
        <PVLLabel empty odd="t2" numberOfLines={2}>
          {info}
        </PVLLabel>
        <ExerciseActionBar exerciseId={exerciseId} videoUrl={videoLink} provider={provider} />
      </View>
      <ExerciseFormatDetail exerciseData={exerciseData} />
      <ExerciseReportChart exerciseReportData={exerciseReportData} />
      <ExerciseReportLast exerciseReportData={exerciseReportData} />
    </ScrollView>
  );
}

/**
 * The video can come as a plain link, through a provider, or not at all, so both fields accept
 * null.
 */
type ExerciseActionBarProps = {
  exerciseId: string;
  videoUrl?: string | null;
  provider?: ExerciseProvider | null;
};

function ExerciseActionBar({ exerciseId, videoUrl, provider }: ExerciseActionBarProps) {
  const { localText } = useTranslation('ExerciseActionBar');
  const play = () => {
    // One provider has a player of its own, which needs the whole provider object. Any other
    // provider, or none, goes to the player that takes a link.
    if (provider?.name === 'funxtion') openRoute('IntegratedVideoPlayerScreen', { provider });
    else openRoute('EmbedVideoPlayerScreen', { url: videoUrl ?? '' });
  };
  return (
    <View style={styles.bar}>
      <ExerciseFavoriteActionButton exerciseId={exerciseId} themeShade="s2" />
      <PVLActionBarButton title={localText.playVideo} icon="play" themeShade="s2" onPress={play} />
    </View>
  );
}

type ExerciseFavoriteActionButtonProps = { exerciseId: string; themeShade?: PVLShade };

function ExerciseFavoriteActionButton({
  exerciseId,
  themeShade,
}: ExerciseFavoriteActionButtonProps) {
  const favorites = useTrainingFavorite('exercise');
  return <PVLActionBarButtonFavorite {...favorites} itemId={exerciseId} themeShade={themeShade} />;
}

function ExerciseDetailTabReportScreen() {
  const { exerciseReportData, editExerciseReport } = useContextExerciseDetail();
  // The action lasts from the opened menu to the end of the reload, so isEditing covers the list
  // for that whole time.
  const [edit, isEditing] = useAction(editExerciseReport);
  return (
    <PVLLoaderWrapper isLoading={isEditing} style={styles.fill}>
      <ExerciseReportHistory
        exerciseReportData={exerciseReportData}
        onSetPress={edit}
        ListHeaderComponent={<ExerciseReportChart exerciseReportData={exerciseReportData} />}
      />
    </PVLLoaderWrapper>
  );
}

type ExerciseReportHistoryProps = {
  exerciseReportData: ExerciseReportDataType;
  onSetPress: (set: LoggedSet) => void;
  ListHeaderComponent?: ReactElement;
};

/** All of the member's sets of an exercise, by day. */
function ExerciseReportHistory({
  exerciseReportData,
  onSetPress,
  ListHeaderComponent,
}: ExerciseReportHistoryProps) {
  // The list is virtualized, since a log can grow long. It first renders 16 rows, then keeps about
  // seven screen heights mounted: the visible one and three on either side. Raising windowSize
  // costs memory, lowering it can show blank space during fast scrolling.
  return (
    <SectionList
      sections={groupByDay(exerciseReportData)}
      keyExtractor={({ id }) => id}
      stickySectionHeadersEnabled={false}
      initialNumToRender={16}
      windowSize={7}
      contentContainerStyle={styles.tab}
      ListHeaderComponent={ListHeaderComponent}
      renderSectionHeader={({ section }) => (
        <PVLSectionListHeader title={section.title} style={styles.day} />
      )}
      renderItem={({ item, index, section }) => (
        <ExerciseReportHistoryItem
          item={item}
          index={index}
          section={section}
          onPress={onSetPress}
        />
      )}
    />
  );
}

/**
 * The whole section is passed along with the index, because a row must know how many sets its day
 * has to tell whether it is the last.
 */
type ExerciseReportHistoryItemProps = {
  item: LoggedSet;
  /** Its place in its day. */
  index: number;
  section: { data: readonly LoggedSet[] };
  onPress: (set: LoggedSet) => void;
};

/** One set. Together, those of a day look like one card. */
function ExerciseReportHistoryItem({
  item,
  index,
  section,
  onPress,
}: ExerciseReportHistoryItemProps) {
  const { localText } = useTranslation('ExerciseReportHistoryItem');
  // In a day of three sets, index 0 gets the round top, index 1 stays square and index 2 gets the
  // round bottom. A single set is both first and last, so all four of its corners are round.
  const isLast = index === section.data.length - 1;
  return (
    <PVLTouchableSurface
      themeShade="s2"
      style={[styles.row, index === 0 && styles.first, isLast && styles.last]}
      onPress={() => onPress(item)}
    >
      {index > 0 ? <PVLSeparator /> : null}
      <ExerciseFormatLine exerciseReport={item} dateFormat={localText.dateFormat} themeShade="s2" />
    </PVLTouchableSurface>
  );
}

/**
 * Has no action and no loader of its own; a reload started from another tab still updates it
 * through the context.
 */
function ExerciseDetailTabInfoScreen() {
  const { exerciseData, displayPictures } = useContextExerciseDetail();
  return (
    <ScrollView contentContainerStyle={styles.tab}>
      <ExerciseDetailInstructions exerciseData={exerciseData} displayPictures={displayPictures} />
    </ScrollView>
  );
}

function ExerciseReportAddButton() {
  const { localText } = useTranslation('ExerciseReportAddButton');
  // isAdding stays true until the log is reloaded, not just until the set is saved, so the button
  // shows as busy while the list is still old.
  const [add, isAdding] = useAction(useContextExerciseDetail().addExerciseReport);
  // The press is wrapped in a function, so the press event is not handed to the action as an
  // argument.
  return (
    <PVLButton
      tag="p"
      title={localText.title}
      iconR="plus"
      loading={isAdding}
      onPress={() => add()}
    />
  );
}

/**
 * The bottom padding of the tabs equals the height of the fading foot, so the last row can be
 * scrolled clear of the button. A row starts with a radius of 0, and first and last override
 * single corners, which take precedence over the general radius. The margin of the last row is
 * what separates one day's card from the next.
 */
const styles = StyleSheet.create({
  tab: { paddingHorizontal: 16, paddingBottom: fadingHeight },
  brief: { gap: 20 },
  head: { gap: 12 },
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
  fill: { flex: 1 },
  day: { paddingTop: 4 },
  row: { borderRadius: 0, paddingHorizontal: 16 },
  first: { borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  last: { borderBottomLeftRadius: 16, borderBottomRightRadius: 16, marginBottom: 16 },
});
