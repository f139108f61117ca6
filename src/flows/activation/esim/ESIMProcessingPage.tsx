/*
 * Runs the setup of an eSIM and turns its outcome into a page of texts and buttons. The setup
 * reloads the order, lets nextStep choose a step, allocates an eSIM if that is the step, and then
 * runs the matching entry of answers. If the customer asks for a new eSIM after too many attempts,
 * a ref sends the next run of the work to orderNewESIM instead. A session taken at the start
 * guards the steps that follow a wait.
 */
import { useRef } from 'react';
import { isTestBuild } from '../../../base/AppConfig';
import { ESIMAllocateTypeEnum, ESIMStatusEnum } from '../../../base/AppEnums';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { mayHaveWorked } from '../../../client/failureKinds';
import type { Result } from '../../../models/SDKModels';
import { platform } from '../../../native/device';
import * as errorReporter from '../../../native/errorReporter';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { installESIM, isInstalled } from '../../../stores/activate/installESIM';
import { openHelp } from '../../../stores/EventBus';
import { activationInDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import { useLater } from '../../../ui/hooks/useLater';
import { useNoWayBack } from '../../../ui/hooks/useNoWayBack';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { nextStep } from './nextStep';
import { failure, isSetUp, settingUp } from './outcomes';

/**
 * Null stands for no outcome to show: the stack closes, the code page opens, or the session has
 * changed.
 */
type Answer = ModalPageProps | null;
const PAUSE = 3000;

/** An eSIM may still be allocated. */
const isOpen = (result: Result<unknown>) => !result.isOk() && mayHaveWorked(result.getFailure());

/** Installs the eSIM, once. On Android a second such page does it, after the customer has seen the code. */
export function ESIMProcessingPage() {
  const navigation = useAppNavigation();
  const { forceSetup: hasSeenCode = false } = useRouteParams<'ESIMProcessingPage'>();
  const later = useLater();
  // A ref, because the work must see the new value when it is run again, without waiting for a
  // render.
  const wantsNewESIM = useRef(false);
  useNoWayBack(); // nor from the code, which lies over it

  /** Nothing follows it when the page has closed meanwhile. */
  const pause = () => new Promise<void>((resolve) => later(resolve, PAUSE));
  // Goes back in the parent, so the stack closes with all its pages, also from the second
  // processing page over the code.
  const finish = () => navigation.getParent()?.goBack();
  const askForHelp = () => {
    finish();
    openHelp();
  };

  // A function, so that each use gets the order as it is then, after a reload or an allocation.
  const order = () => OrderContext.getState().order;
  const reportFailure = () => OrderContext.getState().updateESIMStatus(ESIMStatusEnum.FAILED);
  const wentWrong = (): Answer => ({ ...failure('Wrong', order()), onPrimaryAction: askForHelp, onClose: finish });
  const notKnownYet = (): Answer => ({ ...activationInDoubt, primaryButton: 'Ok', onPrimaryAction: finish });

  /** There is no eSIM to install. Test builds report why. */
  function fail(reason: string) {
    void reportFailure();
    if (isTestBuild) errorReporter.captureMessage(reason);
    return wentWrong();
  }
  const failWithoutESIM = () => fail('eSIM Allocation - API successful but order empty');

  const decide = async () =>
    nextStep(order(), { isInstalled: await isInstalled(order().simCardDetails), platform, hasSeenCode });

  // An open outcome must not count as a failure, as the installation may still have worked. Any
  // outcome other than open, refused or installed ends in the texts for taking too long.
  async function install(): Promise<Answer> {
    const outcome = await installESIM();
    if (outcome === 'open') return notKnownYet();
    if (outcome === 'refused') return wentWrong();
    await ActivateContext.getState().hydrate();
    if (outcome === 'installed') return { ...isSetUp, onPrimaryAction: finish };
    return { ...failure('TooLong', order()), onPrimaryAction: finish, onClose: finish };
  }

  // The keys are the steps that nextStep can return; setUp looks its answer up here.
  const answers = {
    install,
    report: install,
    showCode() {
      navigation.navigate('ESIMConfirmationCodePage');
      return null;
    },
    // The failure is stored before the choice is shown. The flag must be set before again(), or
    // the next run would go through setUp once more.
    async giveUp(again: () => void): Promise<Answer> {
      await reportFailure();
      const tryNewESIM = () => {
        wantsNewESIM.current = true;
        again();
      };
      const ways = { onPrimaryAction: tryNewESIM, onSecondaryAction: askForHelp, onClose: finish };
      return { ...failure('TooMany', order()), ...ways };
    },
    allocate: failWithoutESIM, // there is none even after an allocation
    fail: failWithoutESIM,
    leave() {
      finish();
      return null;
    },
  };

  async function setUp(again: () => void) {
    const { currentSession, getOrder, allocateESIM } = OrderContext.getState();
    const session = currentSession();
    await getOrder(session); // another phone may have changed it
    let step = await decide();
    // The step is decided anew after an allocation, since the order has changed. If it is still
    // 'allocate', the entry of that name reports a failure, so there is no loop.
    if (step === 'allocate') {
      const allocated = await allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION, session);
      // Checked before the result is looked at, so that a failure is not recorded against another
      // session's order. The open case comes next, as it is a failed result too and fail() would
      // mark the eSIM as FAILED.
      if (!session.isSame()) return null;
      if (isOpen(allocated)) return notKnownYet();
      if (!allocated.isOk()) return fail('eSIM Allocation - API failed');
      step = await decide();
    }
    // The pause never resolves once the page has closed, so no step runs after that.
    await pause();
    if (!session.isSame()) return null; // the order is somebody else's by now
    return answers[step](again);
  }

  /** A new eSIM waits in the checklist: whoever has tried so often may want to go on later. */
  async function orderNewESIM() {
    // The stores are refreshed inside the block whether or not the allocation worked, so the
    // checklist is up to date before the stack closes.
    const allocated = await block(async () => {
      const result = await OrderContext.getState().allocateESIM(ESIMAllocateTypeEnum.SWAP);
      await ActivateContext.getState().hydrate();
      return result;
    }, 2000);
    if (isOpen(allocated)) return notKnownYet();
    if (!allocated.isOk()) return wentWrong();
    finish();
    return null;
  }

  return (
    <ProcessingPage
      testID="esim-processing"
      {...settingUp}
      work={(again) => (wantsNewESIM.current ? orderNewESIM() : setUp(again))}
    />
  );
}
