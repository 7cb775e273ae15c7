import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';
import type { BackdropProps } from './BackdropProps';

/** A picture behind a screen's content, cut to fill its size. */
export function Backdrop({ source, width, height }: BackdropProps) {
  return (
    <Image accessibilityLabel="" source={source} style={[styles.picture, { width, height }]} />
  );
}

const styles = StyleSheet.create({ picture: { position: 'absolute', top: 0, left: 0 } });
