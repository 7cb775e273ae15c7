/*
 * Shows the favourite and play buttons of an exercise. The favourite button works by the
 * exercise's id alone, while the play button picks one of two player screens from the provider and
 * the video's address.
 */
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import type { ExerciseProvider } from '@/stores/exercise/exerciseApi';
import { PVLActionBarButton } from '@/ui/pvl/buttons/PVLActionBarButton';
import { ExerciseFavoriteActionButton } from './ExerciseFavoriteActionButton';

type ExerciseActionBarProps = {
  exerciseId: string;
  videoUrl?: string | null;
  provider?: ExerciseProvider | null;
};

export function ExerciseActionBar({ exerciseId, videoUrl, provider }: ExerciseActionBarProps) {
  const { localText } = useTranslation('ExerciseActionBar');
  // The provider's name decides first: on a match the whole provider goes to the integrated player
  // and `videoUrl` is not used. Otherwise the embedded player gets the address, with an empty
  // string for null or undefined.
  const play = () => {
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

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
