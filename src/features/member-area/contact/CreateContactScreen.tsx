import { useLoad } from '@/app/loading/useLoad';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useStoreAthlete } from '@/stores/athlete/StoreAthleteProvider';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';
import { MediumProgress } from '@/ui/pvl/progress/MediumProgress';
import { PVLScreen } from '@/ui/pvl/screens/PVLScreen';
import { showToast } from '@/ui/shared/toast/toast';
import { ContactWizard } from './ContactWizard';

export function CreateContactScreen() {
  const { localText } = useTranslation('MemberAreaDueScreen');
  const { getStoreAthlete } = useStoreAthlete();
  const { value, error, reload } = useLoad(() => getStoreAthlete(), [], {
    onError: () => showToast(localText.error),
  });

  const waiting = error ? <PVLLoadFailure onRetry={reload} /> : <MediumProgress />;
  return (
    <PVLScreen themeShade="s1">{value ? <ContactWizard athlete={value} /> : waiting}</PVLScreen>
  );
}
