/*
 * Counts a launch when it mounts and chooses which home to show. A club template with an empty
 * component list gets HomeTemplateScreen, one with components gets HomeCustomScreen.
 */
import { useEffect } from 'react';
import { HomeCustomScreen } from '@/features/home/dashboard/HomeCustomScreen';
import { HomeTemplateScreen } from '@/features/home/dashboard/HomeTemplateScreen';
import { useContextCustomView } from '@/stores/custom-view/CustomViewProvider';
import { useContextReview } from '@/stores/review/ReviewProvider';

/** The first screen of the signed-in area. Reaching it counts as a launch. */
export function HomeScreen() {
  const { updateLaunchCount } = useContextReview();
  useEffect(() => {
    // A failed count is dropped silently; without the catch it would end as an unhandled
    // rejection.
    updateLaunchCount().catch(() => {});
  }, [updateLaunchCount]);
  const { components } = useContextCustomView().customHomeTemplate;
  return components.length > 0 ? <HomeCustomScreen /> : <HomeTemplateScreen />;
}
