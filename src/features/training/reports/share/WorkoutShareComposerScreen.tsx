import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { showFailure } from '@/features/shared/showFailure';
import { useTranslation } from '@/localization/LocalizationProvider';
import { shareFile } from '@/platform/fileSharing';
import { filters, type StatKey } from '@/stores/reference/shareOptions';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLTabButtons } from '@/ui/pvl/buttons/PVLTabButtons';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLSeparator } from '@/ui/pvl/surfaces/PVLSeparator';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { useSafeAreaStyle } from '@/ui/shared/layout/useSafeAreaStyle';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { useWorkoutResumeData } from '../summary/useWorkoutResumeData';
import type { PictureMode } from './picture/pictureSize';
import {
  type WorkoutSharePictureHandle,
  WorkoutSharePicturePreview,
} from './picture/WorkoutSharePicturePreview';
import { type ShareTheme, WorkoutShareProvider } from './picture/WorkoutShareProvider';
import { useShareBackgrounds } from './useShareBackgrounds';
import { WorkoutShareBackgrounds } from './WorkoutShareBackgrounds';
import { WorkoutSharePositionFilterButton } from './WorkoutSharePositionFilterButton';
import { WorkoutShareSettings } from './WorkoutShareSettings';

async function sharePicture(picture: WorkoutSharePictureHandle | null): Promise<void> {
  if (picture) await shareFile(await picture.capture(), `workout_${Date.now()}.png`, 'image/png');
}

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
  const resumeData = useWorkoutResumeData(workoutReportData);

  const [pictureMode, setPictureMode] = useState<PictureMode>('square');
  const [theme, setTheme] = useState<ShareTheme>('light');
  const [mainStat, setMainStat] = useState<StatKey>('distance');
  const [position, setPosition] = useState(filters[0]);
  const backgrounds = useShareBackgrounds(imagePath, isPresetBackground ? presetImageIndex : 0);

  const picture = useRef<WorkoutSharePictureHandle>(null);
  const [share, isSharing] = useAction(() => sharePicture(picture.current), reportFailure);
  const floatingStyle = useSafeAreaStyle(styles.floating, { keyStyle: 'bottom' });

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
      <View style={floatingStyle}>
        <PVLButton
          tag="p"
          size="l"
          iconL="share-variant"
          title={localText.share}
          loading={isSharing}
          onPress={() => share()}
        />
      </View>
    </PVLScreen>
  );
}

function WorkoutShareHeaderBar({ title, onCancel }: { title: string; onCancel(): void }) {
  const { localText } = useTranslation('WorkoutShareHeaderBar');
  return (
    <View style={useSafeAreaStyle(styles.bar, { keyStyle: 'paddingTop' })}>
      <PVLLabel tag="h6" headingLevel={1} flex={1}>
        {title}
      </PVLLabel>
      <PVLButton tag="t" title={localText.cancel} onPress={() => onCancel()} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4, paddingLeft: 16 },
  content: { gap: 12, paddingBottom: 120 },
  formatRow: { paddingHorizontal: 16 },
  // The least width keeps "Cuadrado" on one line.
  format: { width: `${300 / 7}%`, minWidth: 156 },
  positions: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  floating: { position: 'absolute', left: 16, right: 16, bottom: 16 },
});
