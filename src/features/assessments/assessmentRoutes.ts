export {};

declare module '@/app/navigation/routes' {
  interface OpenRoutes {
    CustomFormAnswerScreen: { customFormAnswerId: string } | { customFormId: string };
  }
}
