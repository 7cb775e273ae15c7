import { useEffect, useEffectEvent, useRef } from 'react';
import { safePageAddress, type WebPageProps } from './webPageProps';

// Everything that a payment page or a player needs, but no way to replace the app itself.
const sandbox =
  'allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox';

/** The frame's window, if its page is of the app's own origin. Any other is closed to the app. */
const ownWindow = (frame: HTMLIFrameElement | null) => frame?.contentDocument?.defaultView;

/** A page of another origin can tell its address: `parent.postMessage({ url: location.href }, '*')`. */
function toldAddress({ source, origin, data }: MessageEvent, frame: HTMLIFrameElement | null) {
  const isFromFrame = frame !== null && source === frame.contentWindow;
  const url: unknown = data?.url;
  return isFromFrame && typeof url === 'string' && url.startsWith(`${origin}/`) ? url : undefined;
}

export function WebPage({ url, isVideo, onNavigate }: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const address = safePageAddress(url);
  const report = (page: string | undefined, isLoading: boolean) =>
    onNavigate?.({ url: page, isLoading, stopLoading: () => ownWindow(frame.current)?.stop() });
  const reportFromEffect = useEffectEvent(report);

  useEffect(() => {
    reportFromEffect(address, true);
    const listen = (message: MessageEvent) => {
      const told = toldAddress(message, frame.current);
      if (told) reportFromEffect(told, false);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, [address]);

  return (
    <iframe
      // A new address in the same frame would add a step to the browser's history.
      key={address}
      ref={frame}
      title={url}
      src={address}
      sandbox={sandbox}
      allow="autoplay; fullscreen; encrypted-media"
      onLoad={() => report(ownWindow(frame.current)?.location.href, false)}
      style={{ flex: 1, minHeight: 0, border: 0, background: isVideo ? '#000000' : '#ffffff' }}
    />
  );
}
