/*
 * Draws a checklist of two or three steps for an open swap: take out the old card if there is one,
 * move the number, install the eSIM. It keeps no state of its own; what is done comes from the
 * order and service stores, so a step changes when they do. Moving and installing both pass
 * through `whenReady` first.
 */
import { isTestBuild } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardWithItems } from '../../../ui/cards/CardWithItems';
import { alertOnMobileData } from '../esim/alertOnMobileData';
import { isSwitched } from './swapRules';

/**
 * The texts are keyed by the words 'true' and 'false', so the boolean is turned into a key.
 */
const label = (texts: { true: string; false: string }, isDone: boolean) => texts[isDone ? 'true' : 'false'];

/** What is left to do until the number works on the new eSIM. */
export function ESIMSwapCardWithItems() {
  const navigation = useAppNavigation();
  const { order, isEsimSupported } = useOrderContext('order', 'isEsimSupported');
  const service = useServiceContext((store) => store.service);
  // `hasOldCard` decides whether the first step is shown, and `isOldCardOut` whether it is done.
  // Together they also release the second step.
  const { showRemovePlasticSIMStep: hasOldCard, isRemovePlasticSIMStepDone: isOldCardOut } = order;
  const hasSwitched = isSwitched(order, service);
  const isInstalled = order.isESIMSetup;

  /** The switch voids the SIM in use, so a phone that can't take the new one must not begin it either. */
  async function whenReady(open: () => void) {
    // A truthy answer ends the press here, before the phone's eSIM support is looked at, and
    // `open` isn't called.
    if (await alertOnMobileData(navigation, 'setup')) return;
    if (isEsimSupported) open();
    else navigation.navigate('ESIMNotCompatiblePage', { subtitle_key: 'setup' });
  }
  // The empty params carry no card number, which makes the switch page use the eSIM of the open
  // swap.
  const openSwitch = () => whenReady(() => navigation.navigate('SIMSwitchPage', {}));
  const openSetup = () => whenReady(() => navigation.navigate('ESIMBeforeStartPage'));

  // The steps light up in turn. With an old card still in, only the first is active; once it is
  // out, or if there never was one, the second is; the third follows when the number has switched.
  // An eSIM that is installed before the switch shows as completed, yet its press still leads to
  // the setup.
  return (
    <CardWithItems testID="swap-checklist" showSeparator>
      {hasOldCard && (
        <CardTodoItem
          testID="todo-sim"
          iconRef="sim"
          label={label(AppTexts.THPNN_TODO_RemoveSIM, isOldCardOut)}
          isActive
          isCompleted={isOldCardOut}
          onPress={isOldCardOut ? null : () => navigation.navigate('RemovePlasticSIMPage')}
        />
      )}
      <CardTodoItem
        testID="todo-tarvel"
        iconRef="tarvel"
        label={label(AppTexts.THPNN_TODO_ActivateESIM, hasSwitched)}
        isActive={!hasOldCard || isOldCardOut}
        isCompleted={hasSwitched}
        onPress={hasSwitched ? null : openSwitch}
      />
      <CardTodoItem
        testID="todo-esim"
        iconRef="esim"
        label={label(AppTexts.THPNN_TODO_SetupESIM, isInstalled)}
        isActive={hasSwitched}
        isCompleted={isInstalled}
        extraLabel={isTestBuild && !isInstalled ? String(order.simCardDetails?.esimAttempts ?? 0) : null}
        // Both steps are done: a reload closes the swap.
        onPress={isInstalled && hasSwitched ? () => void ActivateContext.getState().refresh() : openSetup}
      />
    </CardWithItems>
  );
}
