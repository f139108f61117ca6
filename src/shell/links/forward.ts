import { SDKContext } from '../../client/SDKContext';
import { type Result, Success } from '../../models/SDKModels';
import { dashboardHydration } from '../../start/dashboardHydration';
import { leaveRestrictedPage } from '../../start/leaveRestrictedPage';
import { loadThen } from '../../start/loadThen';
import { BuyContext } from '../../stores/buy/BuyContext';
import { ServiceContext } from '../../stores/service/ServiceContext';
import type { DeepLink, LinkTarget } from './linkActions';
import { fieldsOf, getData } from './linkData';
import { openRoute } from './openRoute';
import { type Prepared, prepareRetailOrder } from './retailLink';

/** What is loaded before the link's page opens. */
const smartHydrate: Record<
  LinkTarget['hydration'],
  (fields: Record<string, any>) => Promise<Result<unknown, unknown>>
> = {
  DASHBOARD: () => dashboardHydration(),
  BUY: ({ planId, code }) => BuyContext.getState().hydrate(planId, code),
  NONE: async () => Success(),
};

async function prepare({ hydration, params }: DeepLink): Promise<Result<Prepared, unknown>> {
  const fields = fieldsOf(getData(params));
  if (hydration === 'BUY' && fields.simNumber) return prepareRetailOrder(String(fields.simNumber), fields.code);
  const loaded = await smartHydrate[hydration](fields);
  return loaded.isOk() ? Success({}) : loaded;
}

/** Like the navigator's guard: a code is asked for only once the service is in use. */
const needsSecurityCode = () =>
  ServiceContext.getState().service.isActivationCompleted &&
  !SDKContext.getState().otpAuthenticatorRef.current.isAuthenticated();

/** Loads behind a waiting page, then opens the link's page, after a security code where the link asks for one. */
export function forward(link: DeepLink, { asksForCode = false } = {}) {
  const loading = openRoute('LoadingModal');
  return loadThen(
    () => prepare(link),
    ({ notice, ...more }) => {
      loading.close(); // no earlier: the home beneath reloads as soon as it is in front
      if (notice) return openRoute('DynamicModalPage', { config: notice });
      // The timestamp makes an open page handle the link again.
      const open = () =>
        openRoute(link.page ?? link.routeName, { ...getData(link.params), ...more, timestamp: Date.now() });
      if (!asksForCode || !needsSecurityCode()) return open();
      const codePage = openRoute('OTPCodeInputModalPage', {
        onSuccess: open,
        popForce() {
          codePage.close();
          if (codePage.isFocused()) leaveRestrictedPage(); // it stayed open: the page beneath needs a code, too
        },
      });
    },
  ).finally(loading.close);
}
