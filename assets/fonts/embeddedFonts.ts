type Slant = 'normal' | 'italic';

const embed = (fontFamily: string, path: string, weight = 400, style: Slant = 'normal') => ({
  fontFamily,
  fontDefinitions: [{ path: `node_modules/${path}.ttf`, weight, style }],
});

const inter = '@expo-google-fonts/inter';
const icons = '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts';

/** The font files that the Android build carries, each a family of its own: labels name the file. */
export const embeddedFonts = [
  embed('Inter-Regular', `${inter}/400Regular/Inter_400Regular`),
  embed('Inter-Italic', `${inter}/400Regular_Italic/Inter_400Regular_Italic`, 400, 'italic'),
  embed('Inter-Medium', `${inter}/500Medium/Inter_500Medium`, 500),
  embed('Inter-SemiBold', `${inter}/600SemiBold/Inter_600SemiBold`, 600),
  embed('Inter-Bold', `${inter}/700Bold/Inter_700Bold`, 700),
  embed('Inter-BoldItalic', `${inter}/700Bold_Italic/Inter_700Bold_Italic`, 700, 'italic'),
  embed('Inter-ExtraBold', `${inter}/800ExtraBold/Inter_800ExtraBold`, 800),
  embed(
    'FragmentMono-Regular',
    '@expo-google-fonts/fragment-mono/400Regular/FragmentMono_400Regular',
  ),
  // Sporting Grotesque itself can't be had as a package. This one comes close.
  embed(
    'SportingGrotesque-Regular',
    '@expo-google-fonts/familjen-grotesk/400Regular/FamiljenGrotesk_400Regular',
  ),
  embed('material-community', `${icons}/MaterialCommunityIcons`),
];
