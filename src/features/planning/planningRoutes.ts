export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    PlanningScreen: { initialSelectedDate?: string } | undefined;
    CourseDetailsScreen: { seanceId: string; vlClubId: string; isLive?: boolean };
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
