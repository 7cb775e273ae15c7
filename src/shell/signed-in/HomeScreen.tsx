import { useEffect } from 'react';
import { HomeTemplateScreen } from '@/features/home/HomeTemplateScreen';
import { useContextReview } from '@/stores/review/ReviewProvider';

/** The first screen of the signed-in area. Reaching it counts as a launch. */
export function HomeScreen() {
  const { updateLaunchCount } = useContextReview();
  useEffect(() => {
    updateLaunchCount().catch(() => {});
  }, [updateLaunchCount]);
  return <HomeTemplateScreen />;
}
