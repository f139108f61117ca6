import { useImperativeHandle } from 'react';
import type { WebPageProps } from './types';

/** Browsers don't tell what a page of another site does, so there is no title and no way back. */
export function WebPage({ ref, address, onChange }: WebPageProps) {
  useImperativeHandle(ref, () => ({ goBack() {}, goForward() {} }));
  const tell = () => onChange({ address, title: null, isLoading: false, canGoBack: false, canGoForward: false });
  return <iframe title={address} src={address} onLoad={tell} style={{ border: 0, flex: 1, width: '100%' }} />;
}
