import icons from '@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf';
import grotesque from '@expo-google-fonts/familjen-grotesk/400Regular/FamiljenGrotesk_400Regular.ttf';
import mono from '@expo-google-fonts/fragment-mono/400Regular/FragmentMono_400Regular.ttf';
import regular from '@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf';
import italic from '@expo-google-fonts/inter/400Regular_Italic/Inter_400Regular_Italic.ttf';
import medium from '@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf';
import semiBold from '@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf';
import bold from '@expo-google-fonts/inter/700Bold/Inter_700Bold.ttf';
import boldItalic from '@expo-google-fonts/inter/700Bold_Italic/Inter_700Bold_Italic.ttf';
import extraBold from '@expo-google-fonts/inter/800ExtraBold/Inter_800ExtraBold.ttf';
import { runAfterInteractions } from './afterInteractions';

/** Addresses by font family. */
export const textFonts: Record<string, string> = {
  'Inter-Regular': regular,
  'Inter-Italic': italic,
  'Inter-Medium': medium,
  'Inter-SemiBold': semiBold,
  'Inter-Bold': bold,
  'Inter-BoldItalic': boldItalic,
  'Inter-ExtraBold': extraBold,
  'FragmentMono-Regular': mono,
  'SportingGrotesque-Regular': grotesque,
};

export const iconFonts = { 'material-community': icons };

const systemFonts = ['Roboto', 'Arial', 'Helvetica', 'Liberation Sans', 'DejaVu Sans'];
const systemSource = systemFonts.map((name) => `local("${name}")`).join(', ');

const retryDelayInMs = 4000;

/** Loads until it has worked. A font asks for its file once, so each further try takes a new one. */
const loadFont = (makeFont: () => FontFace, font = makeFont()): Promise<FontFace> =>
  font.load().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, retryDelayInMs));
    return loadFont(makeFont);
  });

/**
 * A font of the system draws a text until the right file is here. That the browser takes it up is
 * the sign that the file is wanted: nobody loads a weight that no text shows.
 */
async function registerTextFont(
  family: string,
  address: string,
  onWanted: () => void,
): Promise<void> {
  const standIn = new FontFace(family, systemSource);
  document.fonts.add(standIn);
  await standIn.loaded.catch(() => {});
  onWanted();
  document.fonts.add(await loadFont(() => new FontFace(family, `url("${address}")`)));
  document.fonts.delete(standIn);
}

/** Without its own font an icon would be an empty box, so the page knows it before it is loaded. */
function addIconFont(): FontFace {
  const font = new FontFace('material-community', `url("${icons}")`, { display: 'block' });
  document.fonts.add(font);
  return font;
}

export function registerFonts(): void {
  const iconFont = addIconFont();
  let isLoading = false;
  // They are large, and reading them would hold up the first screen: they follow the first text.
  const loadRest = () => {
    if (isLoading) return;
    isLoading = true;
    runAfterInteractions(async () => {
      await loadFont(addIconFont, iconFont);
      // A workout's numbers would change their look while the member reads them.
      await document.fonts.load('1em FragmentMono-Regular').catch(() => {});
    });
  };
  for (const [family, address] of Object.entries(textFonts)) {
    void registerTextFont(family, address, loadRest);
  }
}
