/*
 * Starts the push work that belongs to a visit of the home tab, and watches for the moment when
 * the customer leaves the greeting for the home in use.
 */
import { useEffect, useRef } from 'react';
import { SIMTypeEnum } from '../../base/AppEnums';
import { offerPush } from '../../flows/home/push/offerPush';
import { keepPushRegistered } from '../../flows/home/push/pushRegistration';
import { usePushNotifications } from '../../flows/home/push/usePushNotifications';
import * as errorReporter from '../../native/errorReporter';
import { ActivateContext } from '../../stores/activate/ActivateContext';
import { OrderContext } from '../../stores/order/OrderContext';
import { useOnOpen } from '../../ui/hooks/useOnOpen';
import type { chooseHome } from './chooseHome';

/**
 * Read from the store at the time of the call, so a late effect sees the present SIM type and not
 * that of an earlier render.
 */
const simType = () => OrderContext.getState().order.simType;

/** What goes on behind every home: messages about the SIM in the post matter at once, all others once the service works. */
export function useHomeVisit(home: ReturnType<typeof chooseHome>) {
  usePushNotifications();
  useOnOpen(() => {
    errorReporter.setUser({ email: ActivateContext.getState().account.email });
    if (simType() === SIMTypeEnum.PLASTIC) void offerPush(5000);
    void keepPushRegistered();
  });

  // Starts as the present home, so a customer who arrives with 'use' makes no step. Only going
  // from 'activated' to 'use' counts.
  const last = useRef(home);
  useEffect(() => {
    const isDone = last.current === 'activated' && home === 'use';
    // Has to follow the comparison, which needs the home before this one.
    last.current = home;
    if (isDone && simType() === SIMTypeEnum.ESIM) void offerPush(2000);
  }, [home]);
}
