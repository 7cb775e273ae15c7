/*
 * Shows the page whose url the route's params carry.
 */
import type { ScreenProps } from '@/app/navigation/routes';
import { WebPage } from '@/platform/WebPage';

export function WebViewScreen({ route }: ScreenProps<'webviewScreen'>) {
  return <WebPage url={route.params.url} />;
}
