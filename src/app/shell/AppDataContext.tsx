/*
 * Builds the one wrapper that gives the app its language, links, themes, geometry and keyboard,
 * with the screens as its innermost children.
 */
import type { ReactNode } from 'react';
import { URIProvider } from '@/app/links/URIProvider';
import { LocalizationProvider } from '@/localization/LocalizationProvider';
import { KeyboardProvider } from '@/ui/shared/KeyboardProvider';
import { GeometryProvider } from '@/ui/theme/GeometryProvider';
import { NVLThemeProvider } from '@/ui/theme/NVLThemeProvider';
import { PVLThemeProvider } from '@/ui/theme/PVLThemeProvider';
import { nestProviders } from './nestProviders';

/**
 * Built once outside the component: a wrapper made during rendering would be a new type and
 * remount every screen.
 */
const Providers = nestProviders([
  LocalizationProvider,
  URIProvider,
  PVLThemeProvider,
  NVLThemeProvider,
  GeometryProvider,
  KeyboardProvider,
]);

/** What every screen can rely on, signed in or not. */
export function AppDataContext({ children }: { children: ReactNode }) {
  return <Providers>{children}</Providers>;
}
