/*
 * Shows a picture above a centred text chosen by the caller, for places that have no videos to
 * list.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import emptyList from '../../../../assets/images/emptyList.jpeg';

export function NoVideos({ text }: { text: string }) {
  return (
    <View style={styles.column}>
      <Image source={emptyList} accessibilityLabel="" style={styles.picture} />
      <PVLLabel tag="s1" odd="t2" textAlign="center">
        {text}
      </PVLLabel>
    </View>
  );
}

/**
 * The radius of 100 is half of the 200 side, which makes the picture a circle.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 20, paddingHorizontal: 32, paddingTop: 64 },
  picture: { width: 200, height: 200, borderRadius: 100 },
});
