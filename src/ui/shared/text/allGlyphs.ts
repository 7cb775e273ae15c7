import glyphMap from '@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';

/** The characters of all 7,448 icons, by name. A club's templates may name any. */
export const allGlyphs: Record<string, number | undefined> = glyphMap;
