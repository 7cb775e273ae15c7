/**
 * Makes this a module, so the block below augments the routes module.
 */
export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {}
}
