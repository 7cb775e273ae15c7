/*
 * Merges the planning, booking, court and partner screens into the app's `OpenRoutes`, so that
 * each route name carries the type of its params.
 */
import type { ProviderId } from '@/stores/seance/seanceApi';

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    PlanningScreen: { initialSelectedDate?: string } | undefined;
    /**
     * `vlClubId` has to be stated even when it is undefined, while `isLive` may be left out.
     */
    CourseDetailsScreen: { seanceId: ProviderId; vlClubId: string | undefined; isLive?: boolean };
    PlanningWebGate: undefined;
    PlanningWebviewScreen: { url: string };
    OpenSlotScreen: undefined;
    LivePlanningScreen: { showOnlyLive?: boolean } | undefined;
    BookingScreen: undefined;
    BookingWebGate: undefined;
    BookingWebViewScreen: { url: string };
    AccessCardScreen: undefined;
    ClubDetailScreen: undefined;
    PartnersScreen: undefined;
    PartnerDetail: { partnerId: string };
    InviteScreen: undefined;
  }
}
