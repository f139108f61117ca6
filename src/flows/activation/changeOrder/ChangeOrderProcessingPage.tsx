/*
 * Sends the change of order type and shows how it ended. The work first reloads order and service
 * to see whether a change is still possible, then sends it, and lets fateOf sort the result into
 * done, refused or open. The fate picks the texts, and the button closes the whole stack in each
 * case.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { ErrorResponse, Failure } from '../../../models/SDKModels';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { activationInDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';

/**
 * Keyed by the orderType of the route, so that change() can pick the texts without a condition.
 */
const confirmed = {
  PORT_NUMBER: {
    iconRef: AppTexts.COTPP_Icon_KeepNumber,
    title: AppTexts.COTPP_Title_KeepNumber,
    subtitle: AppTexts.COTPP_Subtitle_KeepNumber,
    primaryButton: AppTexts.COTPP_PrimaryButton_KeepNumber,
  },
  NEW_NUMBER: {
    iconRef: AppTexts.COTPP_Icon_NewNumber,
    title: AppTexts.COTPP_Title_NewNumber,
    subtitle: AppTexts.COTPP_Subtitle_NewNumber,
    primaryButton: AppTexts.COTPP_PrimaryButton_NewNumber,
  },
};
const failed = {
  iconRef: 'error',
  title: AppTexts.COTPP_Title_failed,
  subtitle: AppTexts.COTPP_Subtitle_failed,
  primaryButton: AppTexts.COTPP_PrimaryButton_failed,
};

/** Another phone may have gone on with the order since this one last looked. */
async function canStillChange() {
  // canChangeOrder is read only after both reloads have ended; read earlier, it could rest on old
  // data.
  await Promise.all([OrderContext.getState().getOrder(), ServiceContext.getState().getService()]);
  return ActivateContext.getState().canChangeOrder;
}

/** Changes the order from a new number to a kept one, or back. */
export function ChangeOrderProcessingPage() {
  const navigation = useAppNavigation();
  const { orderType, msisdn } = useRouteParams<'ChangeOrderProcessingPage'>();

  async function send() {
    const client = currentClient();
    // Nothing is sent in this case. The 409 is made here, so that change() handles it like any
    // other failed result.
    if (!(await canStillChange())) return Failure(new ErrorResponse(failed.subtitle, 409));
    return orderType === 'PORT_NUMBER' ? client.setOrderType('PORTIN', msisdn) : client.setOrderType('NEW_NUMBER');
  }

  async function change() {
    const result = await block(send, 2000);
    // The check reloads the order and compares it with what was asked for. A kept number needs
    // both the type and the same msisdn; for NEW_NUMBER there is no msisdn in the route and the
    // type alone decides. Without an order it is false.
    const fate = await fateOf(result, async () => {
      const order = (await OrderContext.getState().getOrder()).getSuccess();
      return order?.orderType === orderType && (!msisdn || order.portingDetails?.msisdn === msisdn);
    });
    if (fate === 'done') await ActivateContext.getState().hydrate();
    // In the open case the texts for doubt are spread last, so they win over those of the failure.
    const answers = { done: confirmed[orderType], refused: failed, open: { ...failed, ...activationInDoubt } };
    return { ...answers[fate], onPrimaryAction: () => navigation.getParent()?.goBack() };
  }

  return (
    <ProcessingPage
      testID="change-order"
      title={AppTexts.COTPP_Title}
      subtitle={AppTexts.COTPP_Subtitle}
      work={change}
    />
  );
}
