import { Image } from 'expo-image';
import { useWindowDimensions, View } from 'react-native';
import { ResumableZoom } from 'react-native-zoom-toolkit';
import { useTranslation } from '@/localization/LocalizationProvider';

const maxZoom = 5;
const contentHeight = 500;

/** A picture that a pinch or a double press enlarges. */
export function ZoomablePicture({ uri }: { uri: string }) {
  const { localText } = useTranslation('General');
  const { width, height } = useWindowDimensions();
  return (
    <ResumableZoom minScale={1} maxScale={maxZoom} scaleMode="clamp" extendGestures>
      <View accessible role="img" aria-label={localText.picture}>
        <Image
          source={{ uri }}
          accessibilityLabel=""
          contentFit="contain"
          // Decoded at the size of the screen, it would blur when enlarged.
          allowDownscaling={false}
          draggable={false}
          style={{ width, height: Math.min(height, contentHeight) }}
        />
      </View>
    </ResumableZoom>
  );
}
