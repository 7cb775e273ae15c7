import { useEffect, useRef } from 'react';
import type { WebPageNavigation } from '@/platform/webPageProps';
import { useContextKeyboard } from '@/ui/shared/keyboard/KeyboardProvider';
import { ScreenWebPage } from '@/ui/shared/layout/ScreenWebPage';

type PaymentPageProps<End> = {
  url?: string | null;
  /** Tells from an address that the payment is over, and how. */
  readEnd: (address: string) => End | false | undefined;
  /** Called once. */
  onEnd: (end: End) => void;
  onLoadingChange: (isLoading: boolean) => void;
};

/** A provider's web page for paying. It makes room for the keyboard by itself. */
export function PaymentPage<End>({ url, readEnd, onEnd, onLoadingChange }: PaymentPageProps<End>) {
  const { setAvoidKeyboardSpacing } = useContextKeyboard();
  // One address is reported several times while it loads.
  const hasEnded = useRef(false);

  useEffect(() => {
    setAvoidKeyboardSpacing(true);
    return () => setAvoidKeyboardSpacing(false);
  }, [setAvoidKeyboardSpacing]);

  const follow = (page: WebPageNavigation) => {
    onLoadingChange(page.isLoading);
    const end = page.url ? readEnd(page.url) : undefined;
    if (!end || hasEnded.current) return;
    hasEnded.current = true;
    page.stopLoading();
    onEnd(end);
  };

  return url ? <ScreenWebPage url={url} onNavigate={follow} /> : null;
}
