import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { followKeyboardHeight } from '@/platform/keyboardHeight';

/** How much of the screen the on-screen keyboard covers, counted from the very bottom. */
export function useCoveredHeight(): number {
  const [height, setHeight] = useState(0);
  const { bottom } = useSafeAreaInsets();
  useEffect(() => followKeyboardHeight(setHeight), []);
  return height > 0 ? height + bottom : 0;
}
