import type { StyleProp, ViewStyle } from 'react-native';
import type { Load } from '@/app/loading/useLoad';
import { NVLLittleProgress } from '@/ui/nvl/progress/NVLProgress';
import { PVLLoadFailure } from '@/ui/pvl/progress/LoadState';

type WidgetLoadStateProps = {
  load: Pick<Load<unknown>, 'error' | 'isReloading' | 'reload'>;
  /** The room that the card keeps for its content. */
  progressStyle?: StyleProp<ViewStyle>;
};

/** Shown in a card until its content has loaded, and offers another try after a failure. */
export const WidgetLoadState = ({ load, progressStyle }: WidgetLoadStateProps) =>
  load.error === undefined || load.isReloading ? (
    <NVLLittleProgress style={progressStyle} />
  ) : (
    <PVLLoadFailure onRetry={load.reload} />
  );
