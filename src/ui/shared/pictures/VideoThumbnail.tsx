import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/localization/LocalizationProvider';
import { Touchable } from '@/ui/shared/touch/Touchable';

type VideoThumbnailProps = {
  isPlayable: boolean;
  onPlay: () => void;
  playMark: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** The picture. */
  children: ReactNode;
};

/** A video's picture. It is a button with a play mark only while the video can be played. */
export function VideoThumbnail({
  isPlayable,
  onPlay,
  playMark,
  style,
  children,
}: VideoThumbnailProps) {
  const { localText } = useTranslation('General');
  if (!isPlayable) return <View style={style}>{children}</View>;
  return (
    <Touchable aria-label={localText.playVideo} onPress={onPlay} style={style}>
      {children}
      {playMark}
    </Touchable>
  );
}
