import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export function WebPage({ ref, address, onChange }: WebPageProps) {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    goForward: () => view.current?.goForward(),
  }));
  return (
    <WebView
      ref={view}
      source={{ uri: address }}
      onNavigationStateChange={({ url, title, loading, canGoBack, canGoForward }) =>
        onChange({ address: url, title: title || null, isLoading: loading, canGoBack, canGoForward })
      }
    />
  );
}
