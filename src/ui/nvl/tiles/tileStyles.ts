import { StyleSheet } from 'react-native';

export const tileStyles = StyleSheet.create({
  icon: { alignSelf: 'flex-start', marginBottom: 8 },
  title: { fontSize: 14, fontWeight: '700', textTransform: 'uppercase' },
  subTitle: { marginTop: 2, fontSize: 12, opacity: 0.5 },
  /** Legible also where a club has turned the picture's shade off. */
  onPicture: {
    color: '#ffffff',
    textShadowColor: '#000000b3',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
  },
});
