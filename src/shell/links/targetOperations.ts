import { AppTexts } from '../../base/AppTexts';
import type { RouteParams } from '../../base/routeParams';
import { wait } from '../../base/wait';
import { FreshContext } from '../../stores/chat/FreshContext';
import { ServiceContext } from '../../stores/service/ServiceContext';
import type { DeepLink } from './linkActions';
import { fieldsOf, getData } from './linkData';
import { openRoute } from './openRoute';
import { startApp } from './startApp';

/** The first flow's page needs a moment to arrive before another one follows. */
const ARRIVAL = 500;

const isActivated = () => ServiceContext.getState().service.isActivationCompleted;

// What single targets do beyond the named actions. A link that starts the app lets the first flow run before.

export async function forwardToFreshchatChatSession() {
  await startApp(ARRIVAL);
  await FreshContext.getState().showConversations();
}

export async function forwardToFreshchatFAQSession({ params }: DeepLink) {
  await startApp(ARRIVAL);
  const { tags, title, type } = fieldsOf(getData(params));
  // People write these links by hand. The chat service's kit ends the app over anything but a list of texts.
  const filter = { tags: [tags].flat().map(String), title: String(title ?? ''), type: String(type ?? '') };
  await FreshContext.getState().showFaq(true, tags ? filter : null);
}

export async function forwardActivatedServiceOnlyRoute(route: keyof RouteParams, routeParams?: object) {
  await startApp();
  if (isActivated()) openRoute(route, routeParams);
}

/** To the page that confirms the link's kind of swap, if this SIM can be swapped so; else to the choice. */
export async function forwardSimSwapConfirmationPage({ params }: DeepLink) {
  await startApp();
  if (!isActivated()) return;
  const data = getData(params);
  const swaps = AppTexts.RRSP_Options[ServiceContext.getState().service.simType];
  const canSwap = swaps.some(({ type }) => type === data?.journeyType);
  openRoute(canSwap ? 'ConfirmReplacementSIMPage' : 'ReasonReplacementSIMPage', data ?? undefined);
}

export async function forwardIntoHomeStackRoute(route: keyof RouteParams) {
  await startApp(ARRIVAL);
  openRoute(route);
}

export async function forwardIntlRoamingProductPage() {
  await startApp();
  if (!isActivated()) return;
  const { activeIntlRoamingBoosters } = ServiceContext.getState();
  const [intlRoamingBooster] = activeIntlRoamingBoosters;
  await wait(ARRIVAL);
  if (intlRoamingBooster) openRoute('IntlRoamingProductPage', { intlRoamingBooster });
  else openRoute('IntlRoamingPurchaseSummaryPage');
}
