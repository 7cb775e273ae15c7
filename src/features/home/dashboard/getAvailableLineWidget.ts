import type { CustomViewMap } from '@/stores/club/customView';

/** The optional tiles of the fixed home. The training tile completes an odd number of them. */
export function getAvailableLineWidget(switches: CustomViewMap, videoLibrary: readonly unknown[]) {
  const optionalsLineWidget = [
    ['MemberAreaButton', switches.memberAreaEnabled],
    ['AccessCardButton', switches.accessCardEnabled],
    ['InvitationButton', !switches.clubDetail0HideInvitation],
    ['ShopButton', switches.homeScreen0DisplayShopNavigation],
    ['NutritionButton', switches.homeScreen0DisplayNutritionNavigation],
    ['VodButton', videoLibrary.length > 0],
  ] as const;
  const names = optionalsLineWidget.filter(([, isOffered]) => isOffered).map(([name]) => name);
  return names.length % 2 === 0 ? names : [...names, 'TrainingButton' as const];
}
