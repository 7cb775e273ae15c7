import { isNetworkError, isServerError } from '@/app/http/QueryManager';
import { isCalledOff } from '@/app/loading/pending';
import { getCurrentTranslations } from '@/localization/LocalizationProvider';
import { showToast } from '@/ui/shared/toast/toast';

/** Tells the member that an action has failed, for one that has no text of its own for that. */
export function showFailure(error: unknown): void {
  const showsOtherScreen = isServerError(error) && error.handleAction;
  if (isCalledOff(error) || showsOtherScreen) return;
  const { AppSwitchNavigator, BookingApi } = getCurrentTranslations();
  void showToast(
    isNetworkError(error) ? AppSwitchNavigator.networkConnexionFailed : BookingApi.errorMessage,
  );
}
