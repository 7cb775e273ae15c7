import { CommonActions, type NavigationState } from '@react-navigation/native';
import { useAction } from '@/app/loading/useAction';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { cancellationCreate } from '@/stores/member-area/cancellationApi';
import type { SubscriptionResamania } from '@/stores/member-area/subscriptionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { showToast } from '@/ui/shared/toast/toast';
import { useClubId } from '../common/useClubId';
import { useHomeReload } from '../common/useHomeReload';
import { Statement } from './Statement';
import { toCancellationRequest } from './toCancellationRequest';

/** Leaves only the home below the success screen, so that going back always acts like its "OK". */
const showSuccess = (product: SubscriptionResamania) => (state: NavigationState) =>
  CommonActions.reset({
    index: 1,
    routes: [
      { key: state.routes[0].key, name: 'MemberAreaHomeScreen', params: { shouldReload: true } },
      { name: 'CancellationSuccessScreen', params: { product } },
    ],
  });

export function CancellationConfirmationScreen({
  route,
  navigation,
}: ScreenProps<'CancellationConfirmationScreen'>) {
  const { product, selectedMotive } = route.params;
  const { localText } = useTranslation('CancellationConfirmationScreen');
  const clubId = useClubId();
  const reloadHome = useHomeReload();
  const [cancel, isCancelling] = useAction(
    async () => {
      if (!product.id) throw new Error('The subscription has no id');
      await cancellationCreate(
        clubId,
        toCancellationRequest(product, selectedMotive, new Date()),
      )[0];
      navigation.dispatch(showSuccess(product));
    },
    () => {
      void showToast(localText.errorMessage);
      // It may only be the response that was lost: the home tells whether the subscription ends.
      reloadHome();
    },
  );

  return (
    <Statement
      icon={{ name: 'yoga' }}
      title={localText.title}
      titleTag="h3"
      text={localText.description}
    >
      <PVLButton
        tag="p"
        size="l"
        themeShade="md"
        title={localText.confirmButton}
        loading={isCancelling}
        onPress={() => cancel()}
      />
      <PVLButton
        size="l"
        title={localText.cancelButton}
        disabled={isCancelling}
        onPress={() => navigation.goBack()}
      />
    </Statement>
  );
}
