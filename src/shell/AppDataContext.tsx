import type { ComponentType, ReactNode } from 'react';
import { URIProvider } from '@/app/navigation/URIProvider';
import { LocalizationProvider } from '@/localization/LocalizationProvider';
import { KeyboardProvider } from '@/ui/shared/keyboard/KeyboardProvider';
import { GeometryProvider } from '@/ui/theme/GeometryProvider';
import { NVLThemeProvider } from '@/ui/theme/NVLThemeProvider';
import { PVLThemeProvider } from '@/ui/theme/PVLThemeProvider';

/** What every screen can rely on, signed in or not. */
export const AppDataContext = nestProviders([
  LocalizationProvider,
  URIProvider,
  PVLThemeProvider,
  NVLThemeProvider,
  GeometryProvider,
  KeyboardProvider,
]);

type Provider = ComponentType<{ children: ReactNode }>;

/** One provider out of many. The first is the outermost: each can use those before it. */
export function nestProviders(providers: Provider[]): Provider {
  return ({ children }) =>
    providers.reduceRight((inner, Each) => <Each>{inner}</Each>, children) as ReactNode;
}
