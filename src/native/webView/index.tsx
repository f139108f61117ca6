import { useImperativeHandle, useReducer, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

/**
 * What opens here; the rest goes to the phone. iPhones ask for each frame, too, and pages that check for robots have frames
 * without a web address.
 */
const originWhitelist = ['http://*', 'https://*', 'about:*', 'blob:*', 'data:*'];

export function WebPage({ ref, address, onChange, renderFailure }: WebPageProps) {
  const view = useRef<WebView>(null);
  const [count, replace] = useReducer((views: number) => views + 1, 0);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));
  const reload = () => view.current?.reload();
  return (
    <WebView
      key={count}
      ref={view}
      source={{ uri: address }}
      originWhitelist={originWhitelist}
      renderError={() => <View style={styles.failure}>{renderFailure(reload)}</View>}
      // A phone short of memory ends the page's process: iOS leaves the view usable, Android doesn't.
      onContentProcessDidTerminate={reload}
      onRenderProcessGone={replace}
      onNavigationStateChange={({ url, title, loading, canGoBack, canGoForward }) =>
        onChange({ address: url, title: title || null, isLoading: loading, canGoBack, canGoForward })
      }
    />
  );
}

const styles = StyleSheet.create({
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: '#fff' },
});
