import { isStillOn } from '../../../base/isStillOn';
import type { RouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { isNotAboutInput } from '../../../client/failureKinds';
import { doubtOf, fateOf } from '../../../client/fateOf';
import type { Campaign, ErrorResponse } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';

type Submit = NonNullable<NonNullable<RouteParams['PromoCodeInputPage']>['handleSubmit']>;
type Page = Parameters<Submit>[1]['navigation'];

async function readWallet() {
  const { getService, service } = ServiceContext.getState();
  const result = await getService();
  return { isKnown: result.isOk(), balance: result.isOk() ? result.getSuccess().walletBalance : service.walletBalance };
}

/**
 * Takes promo codes for the plan that the customer has. A code can be used once, so that a try whose outcome the customer
 * hasn't seen makes the next one fail: the wallet tells whether it worked.
 */
export function makePromoCodeSubmit(): Submit {
  /** The last code that was sent, with the balance before, until the customer knows what became of it. */
  let open: { code: string; campaign: Campaign; balance: number } | null = null;
  const hasCredit = async (balance: number) => {
    const now = await readWallet();
    return now.isKnown && now.balance > balance;
  };

  async function showSuccess(campaign: Campaign, page: Page) {
    void ServiceContext.getState().hydrate();
    if (!(await isStillOn(page))) return;
    open = null;
    page.navigate('PromoCodeSuccessPage', { campaign });
  }

  async function redeem(typed: string, page: Page): Promise<ErrorResponse | null> {
    const code = typed.toUpperCase();
    const client = currentClient();
    const { simChannel } = ServiceContext.getState().service;
    const [verified, { balance }] = await Promise.all([
      client.verifyPromoCode(code, 'POST-ACTIVATION', simChannel),
      readWallet(),
    ]);
    if (!verified.isOk()) {
      const refusal = verified.getFailure();
      if (isNotAboutInput(refusal) || open?.code !== code || !(await hasCredit(open.balance))) return refusal;
      await showSuccess(open.campaign, page); // the try before has worked
      return null;
    }
    if (!(await isStillOn(page))) return null; // the customer has thought better of it
    if (open?.code !== code) open = { code, campaign: verified.getSuccess(), balance };
    const { campaign, balance: before } = open;
    const result = await client.serviceApplyPromoCode(campaign.code);
    const fate = await fateOf(result, () => hasCredit(before));
    if (result.isOk() || fate === 'done') {
      await showSuccess(campaign, page);
      return null;
    }
    if (fate === 'open') return doubtOf();
    open = null;
    return result.getFailure();
  }

  return async (typed, { setForcedMessage, setIsLoading, navigation }) => {
    setIsLoading(true);
    const refusal = await redeem(typed, navigation);
    setIsLoading(false);
    if (refusal) setForcedMessage(refusal);
  };
}
