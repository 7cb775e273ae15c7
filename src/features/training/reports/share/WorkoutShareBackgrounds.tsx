import { ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { usePhotoMenu } from '@/features/shared/usePhotoMenu';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import { fileWidthInPixels } from './picture/pictureSize';
import type { ShareBackgrounds } from './useShareBackgrounds';
import { WorkoutShareBackgroundImageFilterButton } from './WorkoutShareBackgroundImageFilterButton';

/** The row of backgrounds, after the button that changes the photo among them. */
export function WorkoutShareBackgrounds({ backgrounds }: { backgrounds: ShareBackgrounds }) {
  const { localText } = useTranslation('WorkoutShareControls');
  const { c1, b2 } = useContextTheme().palette;
  const menuTexts = useTranslation('WorkoutShareComposerScreen').localText;
  const choosePhoto = usePhotoMenu(menuTexts, { size: fileWidthInPixels, frame: 'square' });
  const [editPhoto] = useAction(async () => {
    // A refused camera or an unreadable file changes nothing, like a closed menu.
    const choice = await choosePhoto().catch(() => null);
    if (choice) backgrounds.setPhoto(choice === 'delete' ? undefined : choice.path);
  });

  return (
    <ScrollView {...sidewaysRow} contentContainerStyle={styles.content}>
      <Touchable
        aria-label={localText.editPhoto}
        onPress={() => editPhoto()}
        style={[styles.photoButton, { borderColor: b2.raw }]}
      >
        <PVLIcon name="camera-plus-outline" size={24} themeShadeAlt="b2" />
      </Touchable>
      <View role="radiogroup" aria-label={localText.background} style={styles.choices}>
        {backgrounds.choices.map((choice, index) => (
          <WorkoutShareBackgroundImageFilterButton
            key={choice.image}
            image={choice.image}
            label={
              choice.type === 'image' ? `${localText.background} ${choice.number}` : localText.photo
            }
            backgroundColorFilter={c1.raw}
            isSelected={choice === backgrounds.selected}
            onPress={() => backgrounds.select(index)}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 8, paddingHorizontal: 16 },
  choices: { flexDirection: 'row', gap: 8 },
  photoButton: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderRadius: 6,
  },
});
