import { useFocusLoad } from '@/app/loading/useLoad';
import type { ScreenProps } from '@/app/navigation/routes';
import { useTranslation } from '@/localization/LocalizationProvider';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';
import { PVLLabel } from '@/ui/pvl/text/PVLLabel';
import { AreaScreen } from '../common/AreaScreen';
import { useClubId } from '../common/useClubId';
import { MandateList } from './MandateList';
import { loadMandates } from './mandateRules';

export function MandateListScreen({ navigation }: ScreenProps<'MandateListScreen'>) {
  const { localText } = useTranslation('MandateList');
  const { resamaniaAreaHideMandatCreation } = useContextCustomView().customViewMap;
  const clubId = useClubId();
  const load = useFocusLoad(() => loadMandates(clubId), [clubId]);

  const footer = resamaniaAreaHideMandatCreation ? (
    <PVLLabel odd="t2" textAlign="center">
      {localText.blockAddMandat}
    </PVLLabel>
  ) : (
    <PVLButton
      themeShade="c1"
      title={localText.addMandat}
      onPress={() => navigation.navigate('MandateFormScreen')}
    />
  );
  return (
    <AreaScreen isLoading={load.isLoading}>
      <MandateList
        load={load}
        footer={footer}
        onOpen={(mandate) => navigation.navigate('MandateFormScreen', { mandate })}
      />
    </AreaScreen>
  );
}
