import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export const WebPage = ({ address, onLoadEnd, onError, onCanGoBackChange, onLink }: WebPageProps) => (
  <WebView
    source={{ uri: address }}
    onLoadEnd={onLoadEnd}
    onError={onError}
    onNavigationStateChange={({ canGoBack }) => onCanGoBackChange?.(canGoBack)}
    onShouldStartLoadWithRequest={({ url }) => onLink?.(url) ?? true}
  />
);
