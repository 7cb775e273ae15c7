import { useLayoutEffect } from 'react';
import type { ScreenProps } from '@/app/navigation/routes';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { TrainingCustomScreen } from './TrainingCustomScreen';
import { TrainingTemplateScreen } from './TrainingTemplateScreen';

/** The club's own training page, which has no header, or else the fixed one. */
export function TrainingHomeScreen({ navigation }: ScreenProps<'WorkoutHomeScreen'>) {
  const hasClubPage = useContextCustomView().customTrainingTemplate.components.length > 0;
  useLayoutEffect(
    () => navigation.setOptions({ headerShown: !hasClubPage }),
    [navigation, hasClubPage],
  );
  return hasClubPage ? <TrainingCustomScreen /> : <TrainingTemplateScreen />;
}
