/*
 * Picks the card for the state of the activation, puts a tracker above it where one is wanted, and
 * keeps the data fresh. homeContent turns the state and the SIM type into names, and `cards` turns
 * the card's name into a component; without content NotLoaded takes its place. Data is loaded
 * again on a timer, which either the page or the card runs, and when the page comes back to the
 * front.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { OrderTypeEnum, SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { SDKContext } from '../../../client/SDKContext';
import { ActivateContext, useActivateContext } from '../../../stores/activate/ActivateContext';
import { Card } from '../../../ui/cards/Card';
import { CardTracker } from '../../../ui/cards/sim/CardTracker';
import { WifiTracker } from '../../../ui/cards/sim/WifiTracker';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import {
  ErrorFatal,
  ErrorPortingTimeout,
  ErrorProviderMismatch,
  ErrorRetry,
  ErrorSMSCode1,
  ErrorSMSCode2,
  NewNumberActivationInProgress,
  NewNumberCardWithItems,
  PortNumberCardWithItems,
  PortNumberPortingInProgress,
  PortNumberSMSSent,
  PortNumberWaiting,
} from './CardIndex';
import { homeContent } from './homeContent';
import { StepsHome } from './StepsHome';
import { useReloadEvery } from './useReloadEvery';

const MINUTE = 60_000;

/**
 * The page looks a component up by the name that homeContent gives, so a new card needs an entry
 * here under exactly that name.
 */
const cards = {
  ErrorFatal,
  ErrorPortingTimeout,
  ErrorProviderMismatch,
  ErrorRetry,
  ErrorSMSCode1,
  ErrorSMSCode2,
  NewNumberActivationInProgress,
  NewNumberCardWithItems,
  PortNumberCardWithItems,
  PortNumberPortingInProgress,
  PortNumberSMSSent,
  PortNumberWaiting,
};

function SIMTracker() {
  // All that the tracker shows comes from the order. It gets a title for the non-retail channel
  // and null for any other.
  const { simChannel, simCardTrackerStatus, trackingUrl, deliveryETA } = useActivateContext(({ order }) => order);
  return (
    <CardTracker
      title={simChannel === SIMChannelEnum.NON_RETAIL ? AppTexts.CT_Title : null}
      status={simCardTrackerStatus}
      trackingUrl={trackingUrl}
      date={deliveryETA}
      simChannel={simChannel}
    />
  );
}

/** Nothing is known of the customer yet. */
function NotLoaded() {
  useOnOpen(() => {
    // A logout empties the stores while the home is still there.
    const isSignedIn = SDKContext.getState().halmAuthCredentialsRef.current !== null;
    if (isSignedIn) void ActivateContext.getState().refresh();
  });
  // Because of this timer NotLoaded has to be listed in `reloading`; otherwise the page would run
  // its own beside it.
  useReloadEvery(10_000);
  return <Card testID="activation-loading" isLoading />;
}

/** Cards with a timer of their own. */
const reloading: unknown[] = [NotLoaded, NewNumberActivationInProgress, PortNumberPortingInProgress];

/** The home from the order to the working SIM. */
export function TabHomeActivatePage() {
  const { order, activateState, canChangeOrder, refresh } = useActivateContext(
    'order',
    'activateState',
    'canChangeOrder',
    'refresh',
  );
  // Tells the first focus from later ones. It is a ref because changing it must not cause a
  // render.
  const hasBeenInFront = useRef(false);
  const content = homeContent(activateState, order.simType);
  const CurrentCard = content ? cards[content.card] : NotLoaded;
  // A new number is asked about every 60,000 ms, any other order every 300,000 ms.
  const pause = order.orderType === OrderTypeEnum.NEW_NUMBER ? MINUTE : 5 * MINUTE;
  // The hook is called on every render, as hooks must be, and gets null instead of a pause when
  // the card has its own timer. A card that gains a timer must join that list.
  useReloadEvery(reloading.includes(CurrentCard) ? null : pause);

  // useFocusEffect runs again whenever its function changes, so without useCallback each render in
  // front would refresh, and each refresh could bring another render.
  useFocusEffect(
    useCallback(() => {
      if (hasBeenInFront.current) void refresh();
      hasBeenInFront.current = true;
    }, [refresh]),
  );

  return (
    <StepsHome
      testID="home-activate"
      change={canChangeOrder ? { label: AppTexts.THP_OrderChange, route: 'ChangeOrderPage' } : null}
    >
      {content?.tracker === 'delivery' && <SIMTracker />}
      {content?.tracker === 'wifi' && <WifiTracker />}
      <CurrentCard />
    </StepsHome>
  );
}
