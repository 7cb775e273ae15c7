/**
 * Merges the account screens and their parameters into the app's route types; without this empty
 * export, the block below would declare that module instead of extending the existing one.
 */
export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    LoginScreen: { userEmail?: string | null } | undefined;
    CreateAccountScreen: undefined;
    PasswordRecoveryScreen:
      | { email?: string; code?: string; isNavigationForced?: boolean }
      | undefined;
    AccountScreen: undefined;
    AccountClubSelectionScreen: undefined;
    AccountAddClubScreen: undefined;
    AccountClubDeletionScreen: undefined;
    AccountDeleteNavigator: undefined;
  }
  interface GatedRoutes {
    AccountDeleteScreen: undefined;
    AccountDeletedScreen: undefined;
  }
}
