/*
 * Turns a view into a picture through its element, loading the capturing code on demand.
 */
import type { ViewInstance } from 'react-native';

export async function captureView(
  view: ViewInstance,
  size: { width: number; height: number },
): Promise<string> {
  const { captureElement } = await import('./browser/captureElement');
  return captureElement(view as unknown as HTMLElement, size);
}
