import { use } from 'react';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { HostInsetsContext } from './LayerHost';

/**
 * The safe area where layers are rendered. That of the screen which holds a dialog would not do:
 * above the tabs it has no bottom inset, and the dialog's buttons would lie under the system's bar.
 */
export function useLayerInsets(): EdgeInsets {
  const own = useSafeAreaInsets();
  return use(HostInsetsContext) ?? own;
}
