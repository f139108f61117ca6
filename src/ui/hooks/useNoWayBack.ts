import { useEffect } from 'react';
import { onBackButton } from '../../native/backButton';

/** Takes the phone's back button away while the page is there. */
export const useNoWayBack = () =>
  useEffect(() => {
    const handler = onBackButton(() => true);
    return () => handler.remove();
  }, []);
