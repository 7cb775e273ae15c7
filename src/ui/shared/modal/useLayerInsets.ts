import { use, useEffect, useState } from 'react';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { followKeyboardHeight } from '@/platform/keyboardHeight';
import { HostInsetsContext } from './LayerHost';

/**
 * The safe area where layers are rendered. That of the screen which holds a dialog would not do:
 * above the tabs it has no bottom inset, and the dialog's buttons would lie under the system's bar.
 */
export function useLayerInsets(): EdgeInsets {
  const own = useSafeAreaInsets();
  return use(HostInsetsContext) ?? own;
}

/** How much of the screen the on-screen keyboard covers, counted from the very bottom. */
export function useCoveredHeight(): number {
  const [height, setHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => followKeyboardHeight(setHeight), []);
  return height > 0 ? height + bottom : 0;
}
