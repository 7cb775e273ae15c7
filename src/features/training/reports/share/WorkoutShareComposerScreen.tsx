/*
 * Lets the member compose a picture of a workout and pass it to the share sheet. The screen owns
 * the choices of format, theme, main stat, position and background, and hands them down to the
 * preview, mostly through a provider. The controls below only report a new choice back, so each
 * change redraws the preview at once. Sharing captures that same preview through a ref, so the
 * file is made from what the screen shows.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { shareFile } from '@/platform/fileSharing';
import {
  filters,
  getStatLabelForKey,
  type ShareFilter,
  type StatKey,
  statOptions,
} from '@/stores/reference/shareOptions';
import { useTrainingData } from '@/stores/reference/trainingData';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLSettingsList } from '@/ui/pvl/lists/PVLSettingsList';
import { useContextModal } from '@/ui/pvl/modal/ModalProvider';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { fadingHeight, PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSurface';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { getResumeData } from '../reportFacts';
import { useShareBackgrounds, WorkoutShareBackgrounds } from './WorkoutShareBackgrounds';
import {
  type WorkoutSharePictureHandle,
  WorkoutSharePicturePreview,
} from './WorkoutSharePicturePreview';
import { type PictureMode, type ShareTheme, WorkoutShareProvider } from './WorkoutShareProvider';

async function sharePicture(picture: WorkoutSharePictureHandle | null): Promise<void> {
  // Nothing is shared while no preview is attached to the ref. The capture has to finish first, as
  // its result is the file to share, and the time in the name keeps successive files apart.
  if (picture) await shareFile(await picture.capture(), `workout_${Date.now()}.png`, 'image/png');
}

/**
 * Logs the error for developers and tells the member about it.
 */
function reportFailure(error: unknown): void {
  console.error('Failed to share image:', error);
  showFailure(error);
}

/** Turns a performed workout into a picture for the share sheet. No choice made here is kept. */
export function WorkoutShareComposerScreen({
  navigation,
  route,
}: ScreenProps<'WorkoutShareComposerScreen'>) {
  const { imagePath, workoutReportData, isPresetBackground, presetImageIndex } = route.params;
  const { localText } = useTranslation('WorkoutShareComposerScreen');
  const positionLabel = useTranslation('WorkoutShareControls').localText.position;
  const { palette } = useContextTheme();
  // Without a report in the route each total is the text '0', so the screen can open with empty
  // params.
  const resumeData = getResumeData(workoutReportData, useTrainingData());

  const [pictureMode, setPictureMode] = useState<PictureMode>('square');
  const [theme, setTheme] = useState<ShareTheme>('light');
  const [mainStat, setMainStat] = useState<StatKey>('distance');
  // Holds one of the objects of `filters` itself, because the buttons below compare by identity to
  // find the selected one.
  const [position, setPosition] = useState(filters[0]);
  // A preset index counts only together with `isPresetBackground`. Otherwise the choice starts at
  // 0, which is the photo if the route brings one. With the flag but no index, undefined makes the
  // hook use its own default, also 0.
  const backgrounds = useShareBackgrounds(imagePath, isPresetBackground ? presetImageIndex : 0);

  const picture = useRef<WorkoutSharePictureHandle>(null);
  // The ref is read when the member presses, not during render, when the preview may not be
  // attached yet. A rejected capture or share ends in `reportFailure`.
  const [share, isSharing] = useAction(() => sharePicture(picture.current), reportFailure);

  return (
    <PVLScreen disableSafeViewArea themeShade="s1">
      <WorkoutShareHeaderBar title={localText.share} onCancel={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.formatRow}>
          <PVLTabButtons
            options={
              [
                { value: 'square', label: localText.square },
                { value: 'story', label: localText.story },
              ] as const
            }
            initialValue="square"
            onValueChange={(mode: PictureMode) => setPictureMode(mode)}
            style={styles.format}
          />
        </View>
        <WorkoutShareProvider
          image={backgrounds.selected.image}
          backgroundColorFilter={palette.c1.raw}
          resumeData={resumeData}
          workoutReport={workoutReportData}
          mainStat={mainStat}
          theme={theme}
          layoutType={position.layoutType}
        >
          <WorkoutSharePicturePreview ref={picture} pictureMode={pictureMode} />
        </WorkoutShareProvider>
        <ScrollView {...sidewaysRow}>
          <View role="radiogroup" aria-label={positionLabel} style={styles.positions}>
            {filters.map((filter) => (
              <WorkoutSharePositionFilterButton
                key={filter.position}
                filter={filter}
                isSelected={filter === position}
                onPress={() => setPosition(filter)}
              />
            ))}
          </View>
        </ScrollView>
        <PVLSeparator />
        <WorkoutShareBackgrounds backgrounds={backgrounds} />
        <WorkoutShareSettings
          theme={theme}
          mainStat={mainStat}
          onThemeChange={setTheme}
          onMainStatChange={setMainStat}
        />
      </ScrollView>
      <PVLScreenFoot>
        <PVLButton
          tag="p"
          size="l"
          iconL="share-variant"
          title={localText.share}
          loading={isSharing}
          onPress={() => share()}
        />
      </PVLScreenFoot>
    </PVLScreen>
  );
}

function WorkoutShareHeaderBar({ title, onCancel }: { title: string; onCancel(): void }) {
  const { localText } = useTranslation('WorkoutShareHeaderBar');
  // The screen turns off its own safe area, so this bar adds the top inset to its padding.
  return (
    <View style={useSafeAreaStyle(styles.bar, { keyStyle: 'paddingTop' })}>
      <PVLLabel tag="h6" headingLevel={1} flex={1}>
        {title}
      </PVLLabel>
      <PVLButton tag="t" title={localText.cancel} onPress={() => onCancel()} />
    </View>
  );
}

type WorkoutShareSettingsProps = {
  theme: ShareTheme;
  mainStat: StatKey;
  onThemeChange(theme: ShareTheme): void;
  onMainStatChange(mainStat: StatKey): void;
};

function WorkoutShareSettings({
  theme,
  mainStat,
  onThemeChange,
  onMainStatChange,
}: WorkoutShareSettingsProps) {
  const { localText } = useTranslation('WorkoutShareComposerScreen');
  const statTexts = useTranslation('StatShare').localText;
  const { displayActions } = useContextModal();

  // The theme changes only once the menu resolves with an action. `as const` narrows the key to
  // 'light' or 'dark', which lets it pass as a theme without a cast.
  const [chooseTheme] = useAction(async () => {
    const { key } = await displayActions({
      actions: [
        { key: 'light', title: localText.light, iconL: 'weather-sunny' },
        { key: 'dark', title: localText.dark, iconL: 'weather-night' },
      ] as const,
    });
    onThemeChange(key);
  });
  const [chooseMainStat] = useAction(async () => {
    const { key } = await displayActions({
      actions: statOptions.map((stat) => ({
        ...stat,
        title: getStatLabelForKey(stat.key, statTexts),
      })),
    });
    onMainStatChange(key);
  });

  return (
    <PVLSettingsList
      style={styles.settings}
      items={[
        { label: localText.theme, selectedValue: localText[theme], onPress: chooseTheme },
        {
          label: localText.mainStat,
          selectedValue: getStatLabelForKey(mainStat, statTexts),
          onPress: chooseMainStat,
        },
      ]}
    />
  );
}

type PositionButtonProps = { filter: ShareFilter; isSelected: boolean; onPress(): void };

const corner = { height: '35%', width: '60%' } as const;
/**
 * Places the block within the diagram, which is 20 wide and high inside its border. The right
 * corners start at 30% and are 60% wide, so they end at 18 and leave the same gap of 2 as the left
 * ones. The lower corners do likewise: 55% + 35% = 90%. The record type demands a place for each
 * position.
 */
const blockPlaces: Record<ShareFilter['position'], ViewStyle> = {
  bottom: { top: '55%', left: 0, height: '45%', width: '100%' },
  top: { top: 0, left: 0, height: '45%', width: '100%' },
  center: { top: 0, left: '20.5%', height: '100%', width: '60%' },
  'top-left': { ...corner, top: 2, left: 2 },
  'bottom-left': { ...corner, top: '55%', left: 2 },
  'top-right': { ...corner, top: 2, left: '30%' },
  'bottom-right': { ...corner, top: '55%', left: '30%' },
};

/** A diagram of where the totals stand on the picture. */
function WorkoutSharePositionFilterButton({
  filter: { position },
  isSelected,
  onPress,
}: PositionButtonProps) {
  const { localText } = useTranslation('WorkoutShareControls');
  const { s1, b1 } = useContextTheme().palette;
  // One colour serves the button's border, the frame and the block, so the whole diagram changes
  // with the selection.
  const color = isSelected ? s1.on : b1.raw;
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={localText.positions[position]}
      onPress={() => onPress()}
      style={[styles.positionButton, { backgroundColor: s1.raw, borderColor: color }]}
    >
      <View style={[styles.positionPicture, { borderColor: color }]}>
        <View style={[styles.positionBlock, blockPlaces[position], { backgroundColor: color }]} />
      </View>
    </Touchable>
  );
}

/**
 * The format buttons take three sevenths of their row. In a row narrower than 364 that is less
 * than 156, and the minimum applies. A position button has 48 - 4 - 20 = 24 left for its diagram,
 * border included. The blocks are absolute, so their places count from the diagram's edges.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4, paddingLeft: 16 },
  content: { gap: 12, paddingBottom: fadingHeight },
  formatRow: { paddingHorizontal: 16 },
  // The least width keeps "Cuadrado" on one line.
  format: { width: `${300 / 7}%`, minWidth: 156 },
  positions: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  settings: { marginHorizontal: 16 },
  positionButton: { width: 48, height: 48, padding: 10, borderWidth: 2, borderRadius: 6 },
  positionPicture: { flex: 1, borderWidth: 2 },
  positionBlock: { position: 'absolute' },
});
