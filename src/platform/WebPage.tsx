import { useRef } from 'react';
import { WebView, type WebViewProps } from 'react-native-webview';
import { getApplicationId } from './device';
import { openLink } from './links';
import { safePageAddress, type WebPageProps } from './webPageProps';

// The web view reports no downloads on Android, so a document is told by its address. Any other
// file goes to the system's download manager.
const documentAddress = /^[^?#]+\.(pdf|ics|csv|docx?|xlsx?|zip)($|[?#])/i;

const videoProps = (uri: string): WebViewProps => ({
  // Video hosts refuse a player that does not say who embeds it.
  source: { uri, headers: { Referer: `https://${getApplicationId()}/` } },
  originWhitelist: [uri.split(/[/?#]/, 3).join('/')],
  allowsFullscreenVideo: true,
  mediaPlaybackRequiresUserAction: false,
  scrollEnabled: false,
  style: { flex: 1, backgroundColor: '#000000' },
});

/** A web page that fills its place. Videos play inside of it. */
export function WebPage({ url, isVideo, onNavigate, onDownload }: WebPageProps) {
  const view = useRef<WebView<object>>(null);
  const uri = safePageAddress(url);
  const stopLoading = () => view.current?.stopLoading();
  return (
    <WebView<object>
      ref={view}
      source={{ uri }}
      allowsInlineMediaPlayback
      style={{ flex: 1 }}
      onNavigationStateChange={(page) =>
        onNavigate?.({ url: page.url, isLoading: page.loading, stopLoading })
      }
      // A page that fails sends no further change, and would seem to load for ever.
      onError={() => onNavigate?.({ isLoading: false, stopLoading })}
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url: address }) => {
        // A link to another app, such as a bank's or `tel:`. The library opens one only if it sees
        // that app, and Android hides it.
        if (address !== safePageAddress(address)) void openLink(address).catch(() => {});
        else if (onDownload && documentAddress.test(address)) onDownload(address);
        else return true;
        return false;
      }}
      {...(isVideo && videoProps(uri))}
    />
  );
}
