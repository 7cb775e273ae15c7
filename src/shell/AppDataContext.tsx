import { URIProvider } from '@/app/links/URIProvider';
import { LocalizationProvider } from '@/localization/LocalizationProvider';
import { KeyboardProvider } from '@/ui/shared/keyboard/KeyboardProvider';
import { GeometryProvider } from '@/ui/theme/GeometryProvider';
import { NVLThemeProvider } from '@/ui/theme/NVLThemeProvider';
import { PVLThemeProvider } from '@/ui/theme/PVLThemeProvider';
import { nestProviders } from './nestProviders';

/** What every screen can rely on, signed in or not. */
export const AppDataContext = nestProviders([
  LocalizationProvider,
  URIProvider,
  PVLThemeProvider,
  NVLThemeProvider,
  GeometryProvider,
  KeyboardProvider,
]);
