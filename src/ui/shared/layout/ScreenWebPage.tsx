import { HeaderHeightContext } from '@react-navigation/elements';
import { use } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { WebPage } from '@/platform/WebPage';
import type { WebPageProps } from '@/platform/webPageProps';

/**
 * A web page that fills its screen down to the on-screen keyboard. The web views of older phones
 * would leave their lower half under it; a newer one finds that no room is missing.
 */
export function ScreenWebPage(props: WebPageProps) {
  const headerHeight = use(HeaderHeightContext) ?? 0;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={styles.page}
    >
      <WebPage {...props} />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
