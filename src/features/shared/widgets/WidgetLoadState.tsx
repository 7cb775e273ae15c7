import type { StyleProp, ViewStyle } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { LittleProgress } from '@/ui/nvl/progress/LittleProgress';
import { PVLLoadFailure } from '@/ui/pvl/lists/PVLLoadFailure';

type WidgetLoadStateProps = {
  load: Pick<Load<unknown>, 'error' | 'isReloading' | 'reload'>;
  /** The room that the card keeps for its content. */
  progressStyle?: StyleProp<ViewStyle>;
};

/** Shown in a card until its content has loaded, and offers another try after a failure. */
export const WidgetLoadState = ({ load, progressStyle }: WidgetLoadStateProps) =>
  load.error === undefined || load.isReloading ? (
    <LittleProgress style={progressStyle} />
  ) : (
    <PVLLoadFailure onRetry={load.reload} />
  );
