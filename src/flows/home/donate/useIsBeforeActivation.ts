import { useState } from 'react';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { useOnChange } from '../../../ui/hooks/useOnChange';

const NO_SUCH_RECORD = 404;

/** Whether the plan can't be read because there is no service yet, which is no failure. Null until that is known. */
export function useIsBeforeActivation() {
  const [isBefore, setIsBefore] = useState<boolean | null>(null);
  const planLoad = useServiceContext((store) => store.planLoad);
  useOnChange(planLoad, async () => {
    setIsBefore((was) => was || null);
    if (planLoad !== 'failed') return;
    const service = await ServiceContext.getState().getService();
    setIsBefore(!service.isOk() && service.getFailure().statusCode === NO_SUCH_RECORD);
  });
  return isBefore;
}
