/*
 * Lets the member choose what stands behind the share picture: a photo of their own or one of
 * three presets. The hook keeps the photo and the selected index, and derives the list of choices
 * from them on each render. The row draws that list and reports presses back to the hook, so it
 * holds no selection itself. The screen calls the hook and passes its result to the row, because
 * the picture needs the selected background as well.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAction } from '@/app/loading/useAction';
import { usePhotoMenu } from '@/features/shared/usePhotoMenu';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { type PictureSource, usePicture } from '@/ui/shared/pictures/usePicture';
import { sidewaysRow } from '@/ui/shared/touch/sidewaysRow';
import { Touchable } from '@/ui/shared/touch/Touchable';
import { useContextTheme } from '@/ui/theme/PVLThemeProvider';
import trackPicture from '../../../../../assets/images/Share/background/share_background_1.png';
import contoursPicture from '../../../../../assets/images/Share/background/share_background_2.png';
import streaksPicture from '../../../../../assets/images/Share/background/share_background_3.png';
import { fileWidthInPixels } from './WorkoutShareProvider';

/** The row of backgrounds, after the button that changes the photo among them. */
export function WorkoutShareBackgrounds({ backgrounds }: { backgrounds: ShareBackgrounds }) {
  const { localText } = useTranslation('WorkoutShareControls');
  const { c1, b2 } = useContextTheme().palette;
  const menuTexts = useTranslation('WorkoutShareComposerScreen').localText;
  const choosePhoto = usePhotoMenu(menuTexts, { size: fileWidthInPixels, frame: 'square' });
  const [editPhoto] = useAction(async () => {
    // A refused camera or an unreadable file changes nothing, like a closed menu.
    const choice = await choosePhoto().catch(() => null);
    // Three outcomes: null leaves the photo and the selection alone, 'delete' removes the photo,
    // and otherwise the path of the new picture replaces it.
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

type BackgroundButtonProps = {
  image: PictureSource;
  label: string;
  backgroundColorFilter: string;
  isSelected: boolean;
  onPress(): void;
};

/** A background's thumbnail, over the club's colour as on the picture. */
function WorkoutShareBackgroundImageFilterButton({
  image,
  label,
  backgroundColorFilter,
  isSelected,
  onPress,
}: BackgroundButtonProps) {
  const { s1 } = useContextTheme().palette;
  const picture = usePicture(image);
  // The border keeps its width when unselected, so nothing moves when the selection changes.
  const borderColor = isSelected ? s1.on : 'transparent';
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      onPress={() => onPress()}
      style={[styles.button, { backgroundColor: s1.raw, borderColor }]}
    >
      <View style={[styles.thumbnail, { backgroundColor: backgroundColorFilter }]}>
        {picture ? <Image {...picture} contentFit="cover" style={StyleSheet.absoluteFill} /> : null}
      </View>
    </Touchable>
  );
}

/**
 * Only presets carry a number. It is part of the preset and not its place in the row, so
 * "Background 2" keeps its label when a photo comes before it.
 */
type Background =
  { type: 'coverImage'; image: string } | { type: 'image'; image: string | number; number: number };

type ShareBackgrounds = {
  /** The photo, if there is one, then the presets. */
  choices: readonly Background[];
  /**
   * The very object that stands in `choices`, as the row finds the selected button by identity. A
   * copy would leave every button unselected.
   */
  selected: Background;
  /**
   * The index counts within `choices`, so a photo moves each preset up by one: the first preset is
   * 0 without a photo and 1 with one.
   */
  select(index: number): void;
  /** Selects the new photo or, without one, the first preset. */
  setPhoto(path: string | undefined): void;
};

const presets = [
  { type: 'image', image: trackPicture, number: 1 },
  { type: 'image', image: contoursPicture, number: 2 },
  { type: 'image', image: streaksPicture, number: 3 },
] as const;

/**
 * Both arguments are only starting values; passing others on a later render changes nothing.
 */
export function useShareBackgrounds(cover: string | undefined, firstIndex = 0): ShareBackgrounds {
  // Photo and index share one state because the photo decides what an index means.
  const [{ photo, index }, setState] = useState({ photo: cover, index: firstIndex });
  // The type promises at least one choice, so the fallback to `choices[0]` below is always
  // defined.
  const choices: readonly [Background, ...Background[]] = photo
    ? [{ type: 'coverImage', image: photo }, ...presets]
    : presets;
  // An index outside the list, such as 7, falls back to the first choice. A route can ask for any
  // number.
  return {
    choices,
    selected: choices[index] ?? choices[0],
    select: (next) => setState({ photo, index: next }),
    // Index 0 is the photo if there is one, else the first preset. Were the index kept, deleting
    // the photo while preset 2 is selected (index 2) would jump to preset 3.
    setPhoto: (path) => setState({ photo: path, index: 0 }),
  };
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
  button: { width: 48, height: 48, padding: 2, borderWidth: 2.5, borderRadius: 6 },
  thumbnail: { flex: 1, borderRadius: 3.5, overflow: 'hidden' },
});
