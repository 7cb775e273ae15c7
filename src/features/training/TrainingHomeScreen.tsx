import { openRoute } from '@/app/navigation/openRoute';
import { useTranslation } from '@/localization/LocalizationProvider';
import { NVLScreen } from '@/ui/nvl/screens/NVLScreen';
import { PVLButton } from '@/ui/pvl/buttons/PVLButton';

export function TrainingHomeScreen() {
  const { localText } = useTranslation('ExerciseStack');
  return (
    <NVLScreen>
      <PVLButton title={localText.titleList} onPress={() => openRoute('ExerciseListScreen')} />
    </NVLScreen>
  );
}
