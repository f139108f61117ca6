import { useState } from 'react';
import { type OwnRouteParams, useAppNavigation } from '../../../base/routeParams';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';

type Failure = OwnRouteParams['VerifyIdErrorModalPage'];

/**
 * Opens the error page, but never over another one: when an offer of notifications or the like lies over this page, it
 * waits until that is gone.
 */
export function useErrorPage() {
  const navigation = useAppNavigation();
  const isInFront = useIsInFront();
  const [failure, showFailure] = useState<Failure>();
  useOnOpenOrChange(isInFront ? failure : undefined, (params) => {
    if (params) navigation.navigate('VerifyIdErrorModalPage', params);
  });
  return showFailure;
}
