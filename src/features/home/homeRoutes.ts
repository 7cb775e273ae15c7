/**
 * Adds two routes without parameters to OpenRoutes; the empty export makes this a module, so the
 * declaration merges with the existing one.
 */
export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    MenuScreen: undefined;
    RestrictedHomeScreen: undefined;
  }
}
