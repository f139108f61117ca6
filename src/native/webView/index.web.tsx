import type { WebPageProps } from './types';

export const WebPage = ({ address, onLoadEnd, onError }: WebPageProps) => (
  <iframe
    title={address}
    src={address}
    onLoad={onLoadEnd}
    onError={onError}
    style={{ border: 0, flex: 1, width: '100%' }}
  />
);
