/*
 * Carries out the steps of an activation (taking a SIM, setting the details of a port, activating
 * the service) and keeps the snapshot of its progress that pages read. A reload fills the order,
 * account and service stores; their changes rebuild `activateState`, from which `derive` takes the
 * dashboard state. Rebuilding begins only once a reload has got through and set `isHydrated`. A
 * request without a clear answer is settled by reading the back end again. A reload that outlives
 * an app reset publishes nothing of what it read last.
 */
import { DateTime } from 'luxon';
import { Actioner, keyDefs } from '../../base/Actioner';
import { SIMTypeEnum } from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';
import { isStillOn } from '../../base/isStillOn';
import { makeStore } from '../../base/makeStore';
import type { AppNavigation } from '../../base/routeParams';
import { singleFlight } from '../../base/singleFlight';
import type { PortingDetails } from '../../client/adapters/activate';
import { currentClient } from '../../client/currentClient';
import { isNotAboutInput, mayHaveWorked } from '../../client/failureKinds';
import { settled } from '../../client/fateOf';
import {
  ActivateState,
  type ErrorResponse,
  Failure,
  type Order,
  PortingConfig,
  type PreviousProviderPage,
  type Result,
  type Service,
  Success,
} from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import { AccountContext } from '../account/AccountContext';
import { AnalyticsContext } from '../analytics/AnalyticsContext';
import { FormsNamesEnum } from '../analytics/forms';
import { timeToComplete } from '../analytics/timeToComplete';
import { activationInDoubt } from '../inDoubt';
import { OrderContext } from '../order/OrderContext';
import { readService } from '../service/readService';
import { ServiceContext, type SimCardPageCallbacks } from '../service/ServiceContext';
import { untilAppReset } from '../untilAppReset';
import { canChangeOrder } from './canChangeOrder';
import { reportInstalledESIM } from './installESIM';

/** A provider that the customer may bring the number from. */
type PreviousProvider = PreviousProviderPage['providers'][number];
type Navigation = Pick<AppNavigation, 'navigate'>;

/**
 * Also what `resetState` puts back. `lastHydration` is kept out of it, so a reset leaves that time
 * as it was.
 */
const initial = {
  isHydrated: false,
  activateState: ActivateState.ConstructEmpty(),
  portingConfig: PortingConfig.ConstructEmpty(),
  previousProvider: null as PreviousProvider | null,
};

/** What the snapshot was last made of. */
let seen: unknown[] = [];

const reportError = (message: string) => errorReporter.breadcrumb({ category: 'log', message, level: 'error' });

/**
 * Tells whether the order shows the details that were sent, which proves that a request with a
 * lost answer has worked. Empty details are skipped: with a number and an empty birthdate, the
 * matching number is enough. Without an order it is false as soon as one detail is filled in.
 */
const holdsPort = (order: Order | undefined, details: PortingDetails) =>
  Object.entries(details).every(
    ([name, value]) => !value || order?.portingDetails?.[name as keyof PortingDetails] === value,
  );

const store = makeStore({
  name: 'ActivateContext',
  property: 'activateContext',
  initial: { ...initial, lastHydration: null as DateTime | null },
  operations(set, get) {
    /** An activation needs the whole account, also before there is a service. */
    const needsFullAccount = (service?: Service) =>
      !service?.id || (service.simType === SIMTypeEnum.ESIM ? service.isNotDefined : service.isActivationInProgress);

    /**
     * Closes a finished swap to an eSIM. The reply doesn't matter: the order shows whether it is closed, and if not, the
     * next reload retries.
     */
    async function finishESIMSwap() {
      // Read after the reload has filled both stores; earlier the serials compared below could be
      // out of date.
      const { order, replacedSIM, cancelSIMSwap, getOrder } = OrderContext.getState();
      const { sim } = ServiceContext.getState().service;
      // Both must name the same SIM, and not the old one. With A replaced by B, order A and
      // service A agree but the swap goes on; order B and service A are still in between; only B
      // and B finish it.
      const isOnNewSIM = order.simCardDetails?.iccid === sim && sim !== replacedSIM;
      if (!order.isSwappingESIM || !order.isESIMSetup || !isOnNewSIM) return;
      await cancelSIMSwap();
      await getOrder();
    }

    // The service comes first because it decides how much of the account is needed; the order, the
    // account and the rest of the service then load side by side. `isSame` turns false when the
    // app is reset after the start. The default `request` is made anew for each call.
    async function load(
      isSame: () => boolean,
      request = readService(),
    ): Promise<Result<void, ErrorResponse | undefined>> {
      set({ lastHydration: DateTime.now() });
      errorReporter.breadcrumb({ category: 'hydrate', message: 'User is hydrating ActivateContext', level: 'info' });
      // Gets the same request, so the service is read once for both. It is awaited further down,
      // together with the order and the account.
      const restOfService = ServiceContext.getState().hydrate(request);
      const service = await request;
      // A refusal that is about the input doesn't end the reload: `getSuccess()` is then
      // undefined, which counts as no service yet and asks for the whole account.
      if (!service.isOk() && isNotAboutInput(service.getFailure())) return Failure();
      const [order, account] = await Promise.all([
        OrderContext.getState().hydrate(),
        AccountContext.getState().getAccount(needsFullAccount(service.getSuccess())),
        restOfService,
      ]);
      if (!order.isOk()) return Failure();
      // A 403 for the account is tolerated, and the reload goes on without it. Other failures end
      // it before `isHydrated` is set.
      if (!account.isOk() && account.getFailure().statusCode !== 403) return Failure();
      // Before the swap is looked at: that can be closed only when the order shows the eSIM as set
      // up, which this report may bring about.
      await reportInstalledESIM();
      await finishESIMSwap();
      // Sequential, and last: the identity check, which the home shows as well, loads meanwhile.
      await ServiceContext.getState().getNextRechargeDate();
      const porting = await currentClient().getPortingConfig();
      // Nothing is awaited after this check, so no reset can come between it and the writes below.
      if (!isSame()) return Failure();
      // A failure here keeps the previous configuration and doesn't fail the reload.
      if (porting.isOk()) set({ portingConfig: porting.getSuccess() });
      // Has to precede the rebuild, which does nothing before it is set. Changes of the stores
      // during a first reload were skipped for that reason and are caught up on here.
      set({ isHydrated: true });
      rebuildSnapshot();
      return Success();
    }

    /** `start` reads everything anew, so that it shows what was just changed. */
    const reload = singleFlight(untilAppReset.begin, load);

    /** After a lost response the order may already hold this SIM, which is then refused as in use. */
    async function validateActivateSIMCard(simNumber: string): Promise<Result<true>> {
      const { currentSession, getOrder, hydrate: reloadOrder } = OrderContext.getState();
      // Taken before the first request, so that the later ones go to the order of whoever typed
      // the number, even if another customer has signed in by then.
      const session = currentSession();
      const valid = await session.client.validateSIMCard(simNumber);
      // After a refusal only the typed number is left to compare with the order.
      const { iccid } = valid.getSuccess() ?? { iccid: simNumber };
      const isTaken = async () => (await getOrder(session)).getSuccess()?.simCardDetails?.iccid === iccid;
      if (!valid.isOk() && !(await isTaken())) {
        reportError('Error validating SIM Card');
        return Failure(valid.getFailure());
      }
      // When validation was refused but the order holds the SIM, there is nothing left to send.
      // Otherwise the SIM is put into the order, and a doubtful answer is settled by the same look
      // at it.
      const result = valid.isOk()
        ? await settled(await session.client.activateSIMCard(valid.getSuccess()), isTaken)
        : Success<true>(true);
      // Callers decide by the dashboard state what comes next, so both stores are read again
      // before they get the result.
      if (result.isOk()) await Promise.all([reloadOrder(), ServiceContext.getState().getService()]);
      else reportError('Error activating SIM Card - PATCH order');
      return result;
    }

    const reportFormError = ({ message }: ErrorResponse) =>
      Actioner.trigger(keyDefs.FORM_ERROR, {
        form_name: AnalyticsContext.getState().currentForm,
        error_message: message,
      });

    /** Says why a request was refused, or that its outcome is unknown. */
    function showRefusal(navigation: Navigation, failure: ErrorResponse) {
      // Reported in either case, also when the request may have worked and the message shown is
      // the one about doubt.
      reportFormError(failure);
      const words = mayHaveWorked(failure)
        ? activationInDoubt
        : { iconRef: 'error', title: AppTexts.EMP_Title, subtitle: failure.message };
      navigation.navigate('DynamicModalPage', {
        hideDismiss: true,
        config: { theme: 'salmon', ...words, primaryButton: 'Ok' },
      });
    }

    /** A service exists only after the activation: if there is one, an unanswered try has worked. */
    async function isServiceThere() {
      const service = await ServiceContext.getState().getService();
      // A service whose activation has failed doesn't count, or a refused new try would pass for a
      // success.
      return service.isOk() && service.getSuccess().id !== null && !service.getSuccess().isActivationFailed;
    }

    // Shared by `activateService` and `onSubmitActivateSIMCard`, so the two can't have separate
    // requests under way at the same time.
    const activation = singleFlight(untilAppReset.begin, async () =>
      settled(await currentClient().activateService(), isServiceThere),
    );

    async function activateService(navigation: Navigation, onSuccess: () => void = () => {}) {
      const isSame = untilAppReset.begin();
      const result = await activation.join();
      // After a reset the caller still gets the result, but neither the callback nor a message
      // reaches the next customer's screen.
      if (!isSame()) return result;
      if (result.isOk()) onSuccess();
      else showRefusal(navigation, result.getFailure());
      return result;
    }

    return {
      hydrate: reload.start,
      /** For callers that only need current data: joins a running reload. */
      refresh: reload.join,
      showRefusal,
      validateActivateSIMCard,
      activateService,
      // Lasts until the snapshot is rebuilt from the stores, which replaces the whole of it.
      setActivateState: (part: Partial<ActivateState>) => set({ activateState: get().activateState.update(part) }),
      setPreviousProvider: (previousProvider: PreviousProvider | null) => set({ previousProvider }),
      getAccount: AccountContext.getState().getAccount,
      getService: ServiceContext.getState().getService,

      async setPlanType(details: PortingDetails) {
        // If the answer is lost, the order is read and has to show the details just sent.
        const result = await settled(await currentClient().setPlanType(details), async () =>
          holdsPort((await OrderContext.getState().getOrder()).getSuccess(), details),
        );
        if (!result.isOk()) {
          reportError('Error setting PLAN_TYPE - PATCH order');
          return result;
        }
        const isRead = (await OrderContext.getState().hydrate()).isOk();
        // When the order was read, its change has rebuilt the snapshot. Otherwise the choice is
        // noted by hand, so that the customer isn't asked again for what the back end has
        // accepted.
        if (!isRead) set({ activateState: get().activateState.update({ isPlanTypeSelected: true }) });
        return result;
      },

      /** Takes the number of the SIM that came with the order. */
      async onSubmitActivateSIMCard(simNumber: string, page: SimCardPageCallbacks) {
        Actioner.trigger(keyDefs.ACTIVATE_SIM_CARD_NUMBER);
        page.setIsLoading(true);
        const result = await validateActivateSIMCard(simNumber);
        if (!result.isOk()) {
          const failure = result.getFailure();
          page.setForcedMessage(failure.message);
          reportFormError(failure);
          return page.setIsLoading(false);
        }
        // Don't go on for a customer who has gone back.
        if (!(await isStillOn(page.navigation))) return page.setIsLoading(false);
        // Looked up only now, because taking the SIM has reloaded the order and service behind it.
        // In any other state the form is done and no activation is requested here.
        if (ActivateContext.getState().dashboardStateEnum !== 'NEW_NUMBER') {
          const form_name = FormsNamesEnum.APP_PORTING__SCAN_SIM;
          Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, { form_name, ...timeToComplete() });
          return page.navigateToHome();
        }
        const activated = await activation.join();
        if (activated.isOk()) await ServiceContext.getState().getService(); // else the home still offered it
        if (await isStillOn(page.navigation))
          page.navigateToHome(); // first: it would close the message
        else page.setIsLoading(false);
        // Outside the check above: the customer learns of a refusal even after leaving the page.
        if (!activated.isOk()) showRefusal(page.navigation, activated.getFailure());
      },

      async onSubmitActivateESIMCard(setLoading: (isLoading: boolean) => void, navigation: Navigation) {
        Actioner.trigger(keyDefs.ACTIVATE_SIM_CARD_NUMBER);
        setLoading(true);
        const result = await activateService(navigation);
        // A reload started anew, since one already running may have read the service before the
        // activation. On this path the loading state is left on.
        if (result.isOk()) await reload.start();
        else setLoading(false);
      },

      resetState() {
        // Otherwise a rebuild from unchanged stores would be skipped and the emptied snapshot
        // would stay.
        seen = [];
        set(initial);
      },
    };
  },
  follows: [OrderContext, AccountContext, ServiceContext],
  derive({ activateState }) {
    const { order, isEsimSupported } = OrderContext.getState();
    return {
      order,
      account: AccountContext.getState().account,
      service: ServiceContext.getState().service,
      isEsimSupported,
      dashboardStateEnum: activateState.dashboardStateEnum,
      canChangeOrder: canChangeOrder(order, activateState),
    };
  },
});

export const ActivateContext = store.context;
export const ActivateContextProvider = store.Provider;
export const withActivateContextProvider = store.withProvider;
export const withActivateContextConsumer = store.withConsumer;
export const useActivateContext = store.useValue;

/** The snapshot follows the three stores; what a page changed in it lasts until one of them changes. */
function rebuildSnapshot() {
  if (!ActivateContext.getState().isHydrated) return;
  const { order } = OrderContext.getState();
  const { account } = AccountContext.getState();
  const { service, hasNextRechargeDate, nextRechargeDate } = ServiceContext.getState();
  const now = [order, account, service, hasNextRechargeDate, nextRechargeDate];
  // Compared by identity. The stores also notify of changes that don't matter here, and rebuilding
  // then would discard what a page has set through `setActivateState`.
  if (now.every((value, i) => value === seen[i])) return;
  seen = now;
  ActivateContext.setState({
    activateState: ActivateState.ConstructFromModels(order, account, service, hasNextRechargeDate),
  });
}
// Subscribed once, when the module loads, and kept from then on; `resetState` relies on it staying
// in place.
for (const outer of [OrderContext, AccountContext, ServiceContext]) outer.subscribe(rebuildSnapshot);
