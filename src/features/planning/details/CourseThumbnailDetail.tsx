/*
 * Shows the name of a class with its colour, duration and intensity, and a button for its video
 * when there is a usable one. All of it is derived from the class passed in; pressing the button
 * opens the player screen.
 */
import { StyleSheet, View } from 'react-native';
import { videoLinkParser } from '@/app/media/videoLinkParser';
import { openRoute } from '@/app/navigation/openRoute';
import { fillPluralRules } from '@/localization/formats';
import { useTranslation } from '@/localization/LocalizationProvider';
import { fillString } from '@/localization/textFunctions';
import type { Seance } from '@/stores/seance/seanceApi';
import { PVLTagCircle } from '@/ui/pvl/badges/PVLTagCircle';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { getMinutes, getSeanceColor } from '../seanceFacts';

const playIcon = { name: 'play-circle', size: 32 };

/** What stands over the picture of a class. */
export function CourseThumbnailDetail({ seance }: { seance: Seance }) {
  const { localText } = useTranslation('CourseThumbnailDetail');
  const { playVideo } = useTranslation('ExerciseActionBar').localText;
  // Falls back to an empty object, since destructuring a missing description would throw.
  const { video, intensity } = seance.description ?? {};
  const minutes = getMinutes(seance);
  // Falsy entries are filtered out before joining, so 60 minutes without an intensity shows one
  // text and no dot. Neither fact leaves an empty label beside the colour mark.
  const facts = [
    minutes && fillPluralRules(localText.timeInMinutes, minutes),
    intensity && fillString(localText.intensity, intensity),
  ];

  // The parser serves as a test here: an address it can't parse gives no button, while a parsed
  // one is passed on to the player unchanged.
  return (
    <View style={styles.column}>
      {video && videoLinkParser(video) ? (
        <PVLButton
          tag="t"
          size="s"
          themeShade="sb"
          title={playVideo}
          iconR={playIcon}
          onPress={() => openRoute('EmbedVideoPlayerScreen', { url: video, title: seance.name })}
          style={styles.video}
        />
      ) : null}
      <PVLLabel tag="h4" themeShade="sb">
        {seance.name}
      </PVLLabel>
      <View style={styles.facts}>
        <PVLTagCircle color={getSeanceColor(seance)} />
        <PVLLabel empty tag="s1" themeShade="sb">
          {facts.filter(Boolean).join('  ·  ')}
        </PVLLabel>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 4, padding: 16 },
  video: { alignSelf: 'flex-start', marginLeft: -12 },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
