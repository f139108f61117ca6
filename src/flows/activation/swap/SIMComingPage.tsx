/*
 * Follows the link of a confirmation e-mail. `follow` checks the params, has the token verified,
 * waits for a swap still running, reloads order and service, and lets `linkStep` decide. Then it
 * goes home, refuses, allocates an eSIM through `beginESIMSwap`, or leads to the address pages for
 * a card. A result of `null` means that this page has nothing to show, because it has navigated on
 * or its run is no longer open. `lastSwap` lives outside the components, since it has to outlast
 * the page that started the swap.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ProcessingPageStateEnum, SIMChannelEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { newestOnly } from '../../../base/newestOnly';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { mayHaveWorked } from '../../../client/failureKinds';
import type { Address } from '../../../models/SDKModels';
import { AccountContext } from '../../../stores/account/AccountContext';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { activationInDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { beginESIMSwap, type SwapToESIM } from './beginESIMSwap';
import { isJourney, type Journey, linkStep } from './swapRules';

const { LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { SCP_Icon, SCP_Title, SCP_Subtitle, SCP_PrimaryButton } = AppTexts;

const INVALID = 'This link contains invalid data.\nPlease try again.';
const UNSUPPORTED = 'Replacement not supported.';

/** The running swap. The next link waits for its result. */
let lastSwap: Promise<unknown> = Promise.resolve();

/** Opened by the confirmation e-mail's link. Another link meanwhile begins anew. */
export function SIMComingPage() {
  const { timestamp } = useRouteParams<'SIMComingPage'>();
  // A new `timestamp` is a new key: React drops the old `FollowedLink` with its state and refs and
  // mounts a fresh one, even if token and journey are the same.
  return <FollowedLink key={timestamp} />;
}

/** Now the eSIM is allocated, or the address for the card is settled. */
function FollowedLink() {
  const navigation = useAppNavigation();
  const { tarvelAppCustomData: orderToken, journeyType } = useRouteParams<'SIMComingPage'>();
  // A ref and not state, because setting it needs no new render; it is read when the page gets the
  // focus.
  const hasGoneOn = useRef(false);
  // The function itself is passed, so React calls it once per mount and `runs` stays the same
  // through later renders.
  const [runs] = useState(newestOnly);
  useEffect(() => runs.drop, [runs]);

  // Back from the address page there is nothing to wait for.
  useFocusEffect(
    useCallback(() => {
      // At the first focus the ref is still false and the page stays.
      if (hasGoneOn.current) navigation.getParent()?.goBack();
    }, [navigation]),
  );

  const goHome = () => navigation.navigate('TabHome');
  const fail = (subtitle: string): ModalPageProps => ({
    iconRef: SCP_Icon[FAILURE],
    title: SCP_Title[FAILURE],
    subtitle,
    primaryButton: SCP_PrimaryButton[FAILURE],
    onPrimaryAction: goHome,
    back: 'primary',
  });

  // Doesn't ask `isOpen`: once begun, the swap is carried through even if the page is gone, and
  // the next link waits for it.
  async function orderESIM(journey: SwapToESIM): Promise<ModalPageProps> {
    const begun = await beginESIMSwap(journey);
    if (!begun.isOk()) {
      const failure = begun.getFailure();
      // The order of the spreads matters: for a failure that may have worked, the texts in doubt
      // replace those of `fail`. Otherwise `false` is spread, which adds nothing.
      return { ...fail(failure.message), ...(mayHaveWorked(failure) && activationInDoubt) };
    }
    return {
      iconRef: SCP_Icon[SUCCESS],
      title: SCP_Title[SUCCESS][journey],
      subtitle: SCP_Subtitle[SUCCESS][journey],
      primaryButton: SCP_PrimaryButton[SUCCESS][journey],
      onPrimaryAction: goHome,
      back: 'primary',
    };
  }

  // Reads the account with the link's token and picks the way to the order. A card for a card,
  // unless the order came through retail, goes straight to a confirmation of the postal address.
  // The other cases first let the customer choose between the billing address and another one.
  async function settleAddress(journey: Journey, token: string, isOpen: () => boolean) {
    const read = await AccountContext.getState().getAccount(null, token);
    // Asked before the failure is looked at, so a run that was given up neither shows an answer
    // nor navigates.
    if (!isOpen()) return null;
    if (!read.isOk()) return fail(read.getFailure().message);
    // Set before the navigation below, so that the focus effect closes this page when the customer
    // comes back to it.
    hasGoneOn.current = true;
    const order = (address?: Address) =>
      navigation.navigate('PlasticSIMSwapProcessingPage', { journeyType: journey, orderToken: token, address });
    const { account } = AccountContext.getState();
    const isRetail = OrderContext.getState().order.simChannel === SIMChannelEnum.RETAIL;
    if (journey === SWAPTypeEnum.PLASTIC2PLASTIC && !isRetail) {
      navigation.navigate('ReplacementSIMConfirmPage', { address: account.postalAddress, onDone: () => order() });
      return null;
    }

    // Here the chosen address travels on with the order, whereas the confirmation of the postal
    // address above calls `order()` without one.
    const confirm = (address: Address) =>
      navigation.navigate('PlasticSIMSwapConfirmPage', { journeyType: journey, address, onDone: () => order(address) });
    navigation.navigate('PlasticSIMDeliveryAddressPage', {
      residentialAddress: account.billingAddress.formattedAddress,
      onUseResidentialAddress: () => confirm(account.billingAddress),
      onChooseDeliveryAddress: (address) =>
        navigation.navigate('PlasticSIMConfirmDeliveryAddressPage', {
          deliveryAddress: address.formattedAddress,
          onDone: () => confirm(address),
        }),
    });
    return null;
  }

  async function follow(): Promise<ModalPageProps | null> {
    const isOpen = runs.start();
    // The params come from a link, so their types guarantee nothing. A missing or empty token or
    // journey ends here, before any request.
    if (typeof orderToken !== 'string' || !orderToken || !journeyType) return fail(INVALID);
    const valid = await block(() => currentClient().verifySIMSwapToken(orderToken), 1000);
    if (!valid.isOk()) return fail(valid.getFailure().message);
    // Has to come before the reload: read earlier, order and service could still lack what that
    // swap changes.
    await lastSwap;
    // What the link leads to depends on what another phone may have done since.
    await Promise.all([OrderContext.getState().getOrder(), ServiceContext.getState().getService()]);
    if (!isOpen()) return null;
    const { order } = OrderContext.getState();
    const { service } = ServiceContext.getState();
    const { canChangeOrder } = ActivateContext.getState();
    const step = linkStep({ journey: journeyType, order, service, canChangeOrder });
    if (step === 'go on') {
      goHome();
      return null;
    }
    // `linkStep` has already refused an unknown journey; `isJourney` is repeated to narrow the
    // type for the calls below.
    if (step === 'refuse' || !isJourney(journeyType)) return fail(UNSUPPORTED);
    if (step === 'physical SIM') return settleAddress(journeyType, orderToken, isOpen);
    // Only `new eSIM` is left, which `linkStep` returns just for journeys that end on an eSIM, so
    // the cast holds.
    const swap = orderESIM(journeyType as SwapToESIM);
    // Nothing is awaited between the start of the swap and this line, so a link opened meanwhile
    // finds it.
    lastSwap = swap;
    return swap;
  }

  return (
    <ProcessingPage
      testID="sim-coming"
      iconRef={SCP_Icon[LOADING]}
      title={SCP_Title[LOADING]}
      subtitle={SCP_Subtitle[LOADING]}
      work={follow}
    />
  );
}
