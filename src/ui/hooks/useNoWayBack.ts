import { useEffect } from 'react';
import { onBackButton } from '../../native/backButton';

/** Takes the phone's back button away while the page is there, or for as long as `isClosed` says. */
export const useNoWayBack = (isClosed = true) =>
  useEffect(() => {
    if (!isClosed) return;
    const handler = onBackButton(() => true);
    return () => handler.remove();
  }, [isClosed]);
