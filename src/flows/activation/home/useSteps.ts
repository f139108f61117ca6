/*
 * Gives the checklists one function for each step, and flags for those steps that keep a row busy.
 * Most steps check what has to hold, log the start of a form and navigate; verifying the identity
 * and activating a SIM from a shop send a request first and navigate on its outcome. Store values
 * are read when a step runs, not when the hook renders, so a tap works with the latest order.
 */
import { useState } from 'react';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { useAppNavigation } from '../../../base/routeParams';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { type FormName, FormsNamesEnum } from '../../../stores/analytics/forms';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { useRequest } from '../../../ui/hooks/useRequest';
import { alertOnMobileData } from '../esim/alertOnMobileData';
import type { Step } from './checklist';
import { openIdentityCheck } from './openIdentityCheck';

const { APP_ACTIVATION__SCAN_SIM, APP_PORTING__PREVIOUS_PROVIDER, APP_PORTING__SCAN_SIM, APP_PORTING__START_SWITCH } =
  FormsNamesEnum;

/**
 * The form has to be started before its step is logged. Callers do this after their checks and
 * just before they navigate, so a customer turned away by `giveProvider` doesn't count as having
 * started the form.
 */
function startForm(form: FormName, step: string) {
  const { logFormStart, logFormStep } = AnalyticsContext.getState();
  logFormStart(form);
  logFormStep(form, step);
}

const activation = () => ActivateContext.getState();

/** What the rows of the checklists do, and which of them is at it. */
export function useSteps() {
  const navigation = useAppNavigation();
  const { navigateWithSlideRightTransition: slideTo } = useNavigationHelper(navigation);
  // Each request has its own `useRequest`, so that one row being busy doesn't mark the other.
  const identity = useRequest();
  const shopSIM = useRequest();
  // Set from within the store: `activateESIM` hands the setter to `onSubmitActivateESIMCard`, and
  // `busy` gives the value back to the row.
  const [isActivating, setIsActivating] = useState(false);

  const showNotCompatible = () => navigation.navigate('ESIMNotCompatiblePage', { subtitle_key: 'setup' });
  const activateESIM = () => activation().onSubmitActivateESIMCard(setIsActivating, navigation);

  // The `Record` type ties this to `Step`: a step added to the checklist doesn't compile until it
  // has a function here.
  const steps: Record<Step, () => unknown> = {
    verifyEmail: () => navigation.navigate('VerifyEmailStack'),
    verifyIdentity: () =>
      identity.send(GreenIdContext.getState().getStatus, (result) => openIdentityCheck(navigation, result)),

    async setUpESIM() {
      // A truthy answer means that the alert has taken over, so the step ends here. The check of
      // the phone comes only after that.
      if (await alertOnMobileData(navigation, 'setup')) return;
      if (activation().isEsimSupported) navigation.navigate('ESIMBeforeStartPage');
      else showNotCompatible();
    },
    async activateESIM() {
      // The name refers to the constant above, not to this method, so the call doesn't loop. The
      // alert gets the same function to go on with, and it is called directly only when there was
      // no alert.
      if (!(await alertOnMobileData(navigation, 'activation', activateESIM))) await activateESIM();
    },
    activateSIM() {
      const { order, onSubmitActivateSIMCard, activateService, getService } = activation();
      // A posted SIM has to be scanned first, and the scan page submits it. A SIM from a shop that
      // the order already has as scanned is activated right away; in the remaining case a tap does
      // nothing.
      if (order.simChannel === SIMChannelEnum.NON_RETAIL) {
        startForm(APP_ACTIVATION__SCAN_SIM, 'NewNumberScanSim');
        navigation.navigate('SimCardScanPage', { onSubmit: onSubmitActivateSIMCard });
      } else if (order.isSimCardScanned) {
        return shopSIM.send(
          async () => {
            const result = await activateService(navigation);
            // The service is read again only after a successful activation, and before the request
            // ends, so the row stays busy until then. The boolean returned decides below whether
            // to navigate.
            if (result.isOk()) await getService();
            return result.isOk();
          },
          (isActivated) => isActivated && navigation.navigate('HomeBottomTabNavigator'),
        );
      }
    },

    giveProvider() {
      const { order, isEsimSupported } = activation();
      // Asked before anything about the old provider is filled in, because a phone without eSIM
      // support couldn't use the number afterwards.
      if (order.simType === SIMTypeEnum.ESIM && !isEsimSupported) return showNotCompatible();
      startForm(APP_PORTING__PREVIOUS_PROVIDER, 'PortNumberPlanType');
      slideTo('ActivatePlanTypeStack');
    },
    scanSIM() {
      startForm(APP_PORTING__SCAN_SIM, 'PortNumberScanSim');
      slideTo('SimCardScanPage', { onSubmit: activation().onSubmitActivateSIMCard });
    },
    startSwitch() {
      startForm(APP_PORTING__START_SWITCH, 'PortNumberStartSwitch');
      slideTo('ActivateStartSwitchPage');
    },
    /** Whether this phone can take an eSIM was asked before the number was brought over. */
    async setUpPortedESIM() {
      if (!(await alertOnMobileData(navigation, 'setup'))) navigation.navigate('ESIMBeforeStartPage');
    },
  };
  // Steps that are missing from `busy` read as undefined, which is why its type is partial.
  return {
    steps,
    busy: { verifyIdentity: identity.isBusy, activateESIM: isActivating, activateSIM: shopSIM.isBusy } as Partial<
      Record<Step, boolean>
    >,
  };
}
