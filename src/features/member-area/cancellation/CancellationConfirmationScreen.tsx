/*
 * Carries a cancellation from the member's confirmation to the success message. The confirmation
 * screen takes the product and motive from its route, builds the request, sends it through
 * sendOnce, and then rewrites the navigation state so that the success screen sits directly on the
 * home. On failure it dispatches no navigation, but shows a toast and has the home reload. The
 * success screen works from the product in its own route params, and both screens share Statement
 * for their layout.
 */
import { CommonActions, type NavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { mapAnswer } from '@/app/loading/pending';
import { sendOnce } from '@/app/loading/sendOnce';
import { useAction } from '@/app/loading/useAction';
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import {
  cancellationCreate,
  type SubscriptionResamania,
  subscriptionResamaniaSearch,
} from '@/stores/member-area/subscriptionApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLScreenFoot } from '@/ui/pvl/screens/PVLScreenFoot';
import { PVLIcon, type PVLIconProps } from '@/ui/pvl/text/PVLIcon';
import { type LabelTag, PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { showToast } from '@/ui/shared/toast/toast';
import { useClubId, useHomeReload } from '../common/area';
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

/**
 * Answers whether the cancellation has taken effect: it yields the subscription only if the id
 * matches and terminatedAt is set, and undefined if it still runs or is not in the list.
 */
const findCancelled = (clubId: string, subscriptionId: string) =>
  mapAnswer(subscriptionResamaniaSearch(clubId), (subscriptions) =>
    subscriptions.find(({ id, terminatedAt }) => id === subscriptionId && terminatedAt),
  );

export function CancellationConfirmationScreen({
  route,
  navigation,
}: ScreenProps<'CancellationConfirmationScreen'>) {
  const { product, selectedMotive } = route.params;
  const { localText } = useTranslation('CancellationConfirmationScreen');
  const clubId = useClubId();
  const reloadHome = useHomeReload();
  // The first function does the work and the second handles its failure, so a throw anywhere in
  // the first, before or after sending, ends in the toast and the reload.
  const [cancel, isCancelling] = useAction(
    async () => {
      // Stops before a request without a subscription is built; the member then sees the same
      // error message as for a failed send.
      if (!product.id) throw new Error('The subscription has no id');
      // The time is read at the press and not at render, so a screen left open past midnight still
      // sends the current day. Building the request outside the send function keeps its dates the
      // same if that function runs more than once.
      const request = toCancellationRequest(product, selectedMotive, new Date());
      // The key contains the product id, so sends for different subscriptions do not share one.
      // findCancelled is passed along as the means to look up whether the cancellation already
      // exists. The first element of the result is what is awaited here.
      await sendOnce<unknown>(
        `cancellation ${product.id}`,
        () => cancellationCreate(clubId, request),
        () => findCancelled(clubId, product.id),
      )[0];
      // Reached only once the send has succeeded. The dispatched function receives the current
      // state and reuses the key of its first route, so that screen is kept and not mounted anew:
      // a stack of four routes becomes two, with index 1 on the success screen.
      navigation.dispatch(showSuccess(product));
    },
    () => {
      // The toast is not awaited, so the reload of the home starts at once.
      void showToast(localText.errorMessage);
      // It may only be the response that was lost: the home tells whether the subscription ends.
      reloadHome();
    },
  );

  // While the request is under way the confirm button shows loading and the back button is
  // disabled, so neither starts a second step in the middle of the send.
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

/**
 * The product is the one the confirmation screen passed on; it is not loaded again, so its end
 * date is the one known before the cancellation.
 */
export function CancellationSuccessScreen({
  route,
  navigation,
}: ScreenProps<'CancellationSuccessScreen'>) {
  const { localText } = useTranslation('CancellationSuccessScreen');
  const now = useNow(60_000);
  // A product without an end date shows the current day instead. The hook above runs in either
  // case, as hooks may not depend on a condition.
  const end = DateUtils.format(route.params.product.expireAt ?? now, 'LL');
  return (
    <Statement
      icon={{ name: 'check-circle', themeShade: 'ss' }}
      title={localText.title}
      titleTag="h6"
      text={`${localText.description} ${end}`}
    >
      <PVLButton
        tag="p"
        size="l"
        title={localText.okButton}
        onPress={() => navigation.popTo('MemberAreaHomeScreen', { shouldReload: true })}
      />
    </Statement>
  );
}

/**
 * The titleTag varies the look of the title only; its heading level is 1 whichever tag is given.
 */
type StatementProps = {
  icon: PVLIconProps;
  title: string;
  titleTag: LabelTag;
  text: string;
  /** The buttons at the foot. */
  children: ReactNode;
};

/** A screen that says one thing. */
function Statement({ icon, title, titleTag, text, children }: StatementProps) {
  // The icon props are spread after the size, so an icon that brings its own size replaces 64. The
  // buttons sit outside the scroll view and stay in place while a long text scrolls.
  return (
    <PVLScreen themeShade="s1">
      <ScrollView contentContainerStyle={styles.content}>
        <PVLIcon size={64} {...icon} />
        <PVLLabel tag={titleTag} headingLevel={1} textAlign="center">
          {title}
        </PVLLabel>
        <PVLLabel odd="t2" textAlign="center">
          {text}
        </PVLLabel>
      </ScrollView>
      <PVLScreenFoot style={styles.buttons}>{children}</PVLScreenFoot>
    </PVLScreen>
  );
}

/**
 * With flexGrow a short text fills the height and is centred, while a longer one can still grow
 * and scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 32 },
  buttons: { gap: 8 },
});
