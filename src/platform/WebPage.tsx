import { WebView } from 'react-native-webview';

/** A web page that fills its place. Videos play inside of it. */
export function WebPage({ url }: { url: string }) {
  return <WebView source={{ uri: url }} allowsInlineMediaPlayback style={{ flex: 1 }} />;
}
