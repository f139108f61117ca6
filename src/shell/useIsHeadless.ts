import { useEffect, useState } from 'react';
import { untilInFront } from '../base/untilInFront';
import { currentAppState } from '../native/appState';

/** Whether the app has only run unseen so far: phones start it for a push message, too, and iOS of its own accord. */
export function useIsHeadless() {
  const [isHeadless, setIsHeadless] = useState(currentAppState() !== 'active');
  useEffect(() => void untilInFront().then(() => setIsHeadless(false)), []);
  return isHeadless;
}
