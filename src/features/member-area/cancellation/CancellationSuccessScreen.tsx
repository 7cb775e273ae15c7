/*
 * Tells the member that the cancellation went through and when the subscription ends, using only
 * the product in the route params. Its button pops back to the home and asks it to reload.
 */
import { useNow } from '@/app/loading/useNow';
import type { ScreenProps } from '@/app/navigation/routes';
import { DateUtils } from '@/localization/DateUtils';
import { useTranslation } from '@/localization/LocalizationProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { Statement } from './Statement';

export function CancellationSuccessScreen({
  route,
  navigation,
}: ScreenProps<'CancellationSuccessScreen'>) {
  const { localText } = useTranslation('CancellationSuccessScreen');
  const now = useNow(60_000);
  // The end date of the product comes first; if it is null or undefined, the current day is shown.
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
