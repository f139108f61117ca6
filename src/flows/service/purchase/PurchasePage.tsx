import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { type AppNavigation, type RouteParams, useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { fateOf } from '../../../client/fateOf';
import type { Outcome } from '../../../client/Outcome';
import type { ErrorResponse } from '../../../models/SDKModels';
import { makeSameSignInCheck } from '../../../start/appAuthentication';
import { inDoubt } from '../../../stores/inDoubt';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { resetToHomeTab } from '../../common/resetToHomeTab';
import { readAgainAnd } from '../readAgainAnd';
import { sendWithReference, settleCharge, settleLater } from './purchaseReference';

export type ServiceState = ReturnType<typeof ServiceContext.getState>;

/** A summary and its payment know each other by this word. */
export type Sale = 'data' | 'idd' | 'restart' | 'roaming' | 'upgrade';

/** Something that customers buy or change on their service, in one request. */
export type Purchase = {
  testID?: string;
  /** Names what is charged now, such as by the ids of its products. Null: nothing is. */
  charge: `${Sale} ${string}` | 'outstanding' | null;
  /** With the idempotency key, if it charges. */
  send(reference: string | null): Outcome<unknown>;
  /** Whether the reloaded service holds what was asked for. False before the request. */
  isDone(service: ServiceState): boolean;
  /**
   * If customers can have several: how much they had before the request. An increase may come from another purchase.
   */
  countBefore?: number;
  /** What the page shows after a success. */
  done(): ModalPageProps | Promise<ModalPageProps>;
  refused(failure: ErrorResponse): ModalPageProps;
  /** The texts of the wait, in place of the common ones. */
  processing?: Pick<ModalPageProps, 'title' | 'subtitle'>;
  /** Shows a success before the service has reloaded. */
  isShownAtOnce?: boolean;
  /** Names the performance trace of the request. */
  trace?: string;
  /** Tells the analytics services. */
  reportDone?(): void;
  reportRefused?(failure: ErrorResponse): void;
};

/** Where the buttons of an answer lead. */
export type Ways = {
  navigation: AppNavigation;
  /** From a page over the home's header: to the tab that was open before. */
  home(): void;
  back(): void;
};

const processing = { title: AppTexts.BPrP_Title, subtitle: AppTexts.BPrP_Subtitle };

/** Not shown as a failure: customers would pay again. */
const chargeInDoubt = ({ navigation }: Ways): ModalPageProps => ({
  ...inDoubt,
  subtitle: 'Please check your billing history before you pay again.',
  primaryButton: 'Go to billing info',
  onPrimaryAction: readAgainAnd(() => navigation.navigate('BillingInfoPage')),
});

/** Sends the request, once. A failure is judged by what the service holds after a reload. */
async function carryOut({ charge, send, isDone, countBefore, reportDone }: Purchase) {
  const { hydrate, hydrateAfterChange, myPlan: planBefore } = ServiceContext.getState();
  const { result, isRepeat, isRefused } = charge
    ? await sendWithReference(charge, send, countBefore)
    : { result: await send(null), isRepeat: false, isRefused: false };
  const holds = () => isDone(ServiceContext.getState());
  const fate = await fateOf(result, async () => {
    // A charge in doubt stays for sale: its key prevents a second one.
    await (charge && !isRepeat ? hydrate() : hydrateAfterChange());
    const isFromAnother = isRefused && countBefore !== undefined; // an increase is then another purchase's
    return isRepeat || (!isFromAnother && holds());
  });
  const isNews = !charge || (fate === 'done' && settleCharge(charge));
  if (charge && fate !== 'done') settleLater(charge, holds, reportDone);
  /** A plan may come back as its successor. */
  const isShown = () => holds() || ServiceContext.getState().myPlan.id !== planBefore.id;
  return { result, fate, isNews, isShown };
}

/** Says what a page buys. It is asked once, when the page opens, with the page's parameters. */
export type PurchaseOf<Name extends keyof RouteParams> = (
  params: NonNullable<RouteParams[Name]>,
  ways: Ways,
) => Purchase;

/**
 * Carries out a purchase, once, and says how it went. Each page is one record:
 *
 *     const buySomething: PurchaseOf<'SomethingProcessingPage'> = ({ product }, ways) => ({ … });
 *     export const SomethingProcessingPage = () => <PurchasePage purchase={buySomething} />;
 */
export function PurchasePage<Name extends keyof RouteParams>({ purchase }: { purchase: PurchaseOf<Name> }) {
  const navigation = useAppNavigation();
  const params = useRouteParams<Name>();
  const [ways] = useState<Ways>(() => ({
    navigation,
    home: () => resetToHomeTab(navigation),
    back: () => navigation.goBack(),
  }));
  const [own] = useState(() => purchase(params, ways));

  async function work() {
    const { trace, isShownAtOnce, reportDone, reportRefused } = own;
    if (trace) Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, { value: trace });
    const isSameCustomer = makeSameSignInCheck();
    const { result, fate, isNews, isShown } = await carryOut(own);
    const endTrace = () => trace && Actioner.trigger(keyDefs.PERFORMANCE_TRACE_END);
    if (!result.isOk() && fate !== 'done') {
      const failure = result.getFailure();
      endTrace();
      reportRefused?.(failure);
      const refused = own.refused(failure);
      if (fate === 'refused') return refused;
      if (own.charge) return chargeInDoubt(ways);
      return { ...refused, ...inDoubt, onPrimaryAction: readAgainAnd(refused.onPrimaryAction) };
    }
    async function finish() {
      const { hydrateAfterChange, readUntil } = ServiceContext.getState();
      const reload = result.isOk() ? hydrateAfterChange() : undefined;
      if (isSameCustomer() && own.countBefore === undefined) void readUntil(isShown, reload);
      if (trace) await reload; // the trace measures it, too
      endTrace();
      if (isNews) reportDone?.(); // without a trace at once: customers may close the app at "Awesome!"
      await reload;
    }
    const end = finish();
    if (!isShownAtOnce) await end;
    return isSameCustomer() ? own.done() : null; // another customer may have signed in since
  }

  return <ProcessingPage testID={own.testID} theme="salmon" {...(own.processing ?? processing)} work={work} />;
}
