import type { ViewInstance } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/**
 * Renders a view into a temporary PNG file of exactly this size in pixels, and returns its address.
 * The view needs `collapsable={false}`.
 */
export const captureView = (
  view: ViewInstance,
  size: { width: number; height: number },
): Promise<string> => captureRef(view, { format: 'png', quality: 1, result: 'tmpfile', ...size });
