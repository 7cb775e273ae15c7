import { isNetworkError } from '@/app/http/QueryManager';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';

/** Why a request failed when nothing that the member typed is the reason. */
export function getFailureText(error: unknown): string {
  const { AppSwitchNavigator, CreateAccountScreen } = getCurrentTranslations();
  return isNetworkError(error)
    ? AppSwitchNavigator.networkConnexionFailed
    : CreateAccountScreen.unknownError;
}
