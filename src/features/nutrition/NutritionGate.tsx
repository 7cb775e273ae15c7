/*
 * Decides whether a member sees the nutrition area. The main club's answer is reduced to true or
 * false, and the gate renders from that: the navigator for true, a message with a way back for
 * false. While there is no answer it shows progress, or the failure if the load has ended in an
 * error.
 */
import { StyleSheet, View } from 'react-native';
import { isRefusal, type RequestPair } from '@/app/http/QueryManager';
import { useLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextSession } from '@/app/session';
import { useTranslation } from '@/localization/LocalizationProvider';
import { accessGrantedNutritionGet } from '@/stores/nutrition/nutritionDietApi';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { LoadState } from '@/ui/pvl/progress/LoadState';
import { ScreenLoading } from '@/ui/pvl/progress/ScreenLoading';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { PVLIcon } from '@/ui/pvl/text/PVLIcon';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { NutritionNavigator } from './NutritionNavigator';

function loadAccess(clubId: string): RequestPair<boolean> {
  // A refusal is an answer and means no access. Other errors are rejected again, so that the load
  // sees a failure, which it can retry, instead of a member without a subscription.
  const [answer, request] = accessGrantedNutritionGet(clubId);
  return [
    answer.then(
      ({ hasAccess }) => hasAccess === true,
      (error) => (isRefusal(error) ? false : Promise.reject(error)),
    ),
    request,
  ];
}

/** The one way into the nutrition area. It asks the server each time that it is opened. */
export function NutritionGate({ navigation }: ScreenProps<'NutritionGate'>) {
  const { localText } = useTranslation('NutritionGate');
  const { mainClubId } = useContextSession();
  const load = useLoad(() => (mainClubId ? loadAccess(mainClubId) : null), [mainClubId], {
    keepsValue: true,
    retriesOffline: true,
  });
  const hasAccess = load.value;

  if (hasAccess) return <NutritionNavigator />;
  // Compared with undefined because false is an answer too; a plain negation would keep refused
  // members from ever seeing the message below.
  if (hasAccess === undefined) {
    return load.error === undefined ? (
      <ScreenLoading />
    ) : (
      <PVLScreen>
        <LoadState load={load} wayOut={{ onPress: navigation.goBack }} />
      </PVLScreen>
    );
  }
  return (
    <PVLScreen style={styles.screen}>
      <View style={styles.message}>
        <PVLIcon name="chef-hat" size={48} odd="t2" />
        <PVLLabel headingLevel={1} textAlign="center">
          {localText.noAccess}
        </PVLLabel>
      </View>
      <PVLButton title={localText.goBack} onPress={() => navigation.goBack()} />
    </PVLScreen>
  );
}

const styles = StyleSheet.create({
  screen: { gap: 42, margin: 24, marginBottom: 48 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
});
