import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { ESIMAllocateTypeEnum, ProcessingPageStateEnum, SIMChannelEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { newestOnly } from '../../../base/newestOnly';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { Account, type Address } from '../../../models/SDKModels';
import { AccountContext } from '../../../stores/account/AccountContext';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { canCancelSwap, isJourney, type Journey, journeys, linkStep } from './swapRules';

const { LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { SCP_Icon, SCP_Title, SCP_Subtitle, SCP_PrimaryButton } = AppTexts;

const INVALID = 'This link contains invalid data.\nPlease try again.';
const UNSUPPORTED = 'Replacement not supported.';

type SwapToESIM = SWAPTypeEnum.ESIM2ESIM | SWAPTypeEnum.PLASTIC2ESIM;

/** Where the link of the confirmation e-mail lands: now the eSIM is allocated, or the address for the card is settled. */
export function SIMComingPage() {
  const navigation = useAppNavigation();
  const params = useRouteParams<'SIMComingPage'>();
  const { tarvelAppCustomData: orderToken, journeyType, timestamp } = params;
  const [runs] = useState(newestOnly);
  const hasGoneOn = useRef(false);

  const leave = useCallback(() => navigation.getParent()?.goBack(), [navigation]);
  // Whoever comes back from the address has nothing to wait for here.
  useFocusEffect(
    useCallback(() => {
      if (hasGoneOn.current) leave();
    }, [leave]),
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

  /** Only the run of the newest link goes on writing. */
  async function orderESIM(journey: SwapToESIM, isNewest: () => boolean): Promise<ModalPageProps | null> {
    const { cancelSIMSwap, updateESIMReplacementStatus, allocateESIM, hydrate } = OrderContext.getState();
    await cancelSIMSwap(journey);
    if (!isNewest()) return null;
    const noted = await updateESIMReplacementStatus(journeys[journey].status!);
    if (!isNewest()) return null;
    if (!noted.isOk()) return fail(noted.getFailure().message);
    const allocated = await allocateESIM(ESIMAllocateTypeEnum.SWAP);
    await ActivateContext.getState().hydrate();
    if (!allocated.isOk()) {
      // Without a new eSIM there is no swap, and the SIM in use goes on.
      if (canCancelSwap(OrderContext.getState().order, ServiceContext.getState().service)) {
        await cancelSIMSwap(journey);
        await hydrate();
      }
      return fail(allocated.getFailure().message);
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

  async function settleAddress(journey: Journey, token: string) {
    const read = await AccountContext.getState().getAccount(null, token);
    if (!read.isOk()) return fail(read.getFailure().message);
    hasGoneOn.current = true;
    const order = (address?: Address) =>
      navigation.navigate('PlasticSIMSwapProcessingPage', { journeyType: journey, orderToken: token, address });
    const { account, setAccount } = AccountContext.getState();
    const isRetail = OrderContext.getState().order.simChannel === SIMChannelEnum.RETAIL;
    if (journey === SWAPTypeEnum.PLASTIC2PLASTIC && !isRetail) {
      navigation.navigate('ReplacementSIMConfirmPage', { address: account.postalAddress, onDone: () => order() });
      return null;
    }

    const send = (address: Address) => {
      setAccount(Account.Construct({ ...account.responseData, postalAddress: address.responseData }));
      return () =>
        navigation.navigate('PlasticSIMSwapConfirmPage', { journeyType: journey, onDone: () => order(address) });
    };
    navigation.navigate('PlasticSIMDeliveryAddressPage', {
      residentialAddress: account.billingAddress.formattedAddress,
      onUseResidentialAddress: () => send(account.billingAddress)(),
      onChooseDeliveryAddress: (address) =>
        navigation.navigate('PlasticSIMConfirmDeliveryAddressPage', {
          deliveryAddress: address.formattedAddress,
          onDone: send(address),
        }),
    });
    return null;
  }

  async function follow(): Promise<ModalPageProps | null> {
    const isNewest = runs.start();
    if (typeof orderToken !== 'string' || !orderToken || !journeyType) return fail(INVALID);
    const valid = await block(() => currentClient().verifySIMSwapToken(orderToken), 1000);
    if (!isNewest()) return null;
    if (!valid.isOk()) return fail(valid.getFailure().message);
    const { order } = OrderContext.getState();
    const { service } = ServiceContext.getState();
    const { canChangeOrder } = ActivateContext.getState();
    const step = linkStep({ journey: journeyType, order, service, canChangeOrder });
    if (step === 'go on') {
      goHome();
      return null;
    }
    if (step === 'refuse' || !isJourney(journeyType)) return fail(UNSUPPORTED);
    return step === 'new eSIM'
      ? orderESIM(journeyType as SwapToESIM, isNewest)
      : settleAddress(journeyType, orderToken);
  }

  return (
    <ProcessingPage
      key={timestamp}
      testID="sim-coming"
      iconRef={SCP_Icon[LOADING]}
      title={SCP_Title[LOADING]}
      subtitle={SCP_Subtitle[LOADING]}
      work={follow}
    />
  );
}
