import { DateTime } from 'luxon';
import { SIMTypeEnum } from '../../../base/AppEnums';
import { block } from '../../../base/wait';
import type { Client } from '../../../client/Client';
import { currentClient } from '../../../client/currentClient';
import { mayHaveWorked } from '../../../client/failureKinds';
import { type Fate, fateOf, settled } from '../../../client/fateOf';
import { Account, type Address } from '../../../models/SDKModels';
import { makeSameSignInCheck } from '../../../start/appAuthentication';
import { AccountContext } from '../../../stores/account/AccountContext';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { OrderContext } from '../../../stores/order/OrderContext';

type CardOrder = {
  /** From the link of the e-mail. */
  orderToken: string;
  /** The card takes the place of an eSIM that was never activated. */
  isChangeOfMind: boolean;
  /** Where the card goes, if that has to be stored first. */
  address?: Address;
};

const SPENT = 404;

async function storeAddress(client: Client, orderToken: string, postalAddress: Address) {
  const isSameCustomer = makeSameSignInCheck();
  const result = await settled(await client.updateAccount({ postalAddress }, orderToken), async () => {
    const account = (await client.getAccountAddress(orderToken)).getSuccess();
    return account?.postalAddress.formattedAddress === postalAddress.formattedAddress;
  });
  if (result.isOk() && isSameCustomer()) {
    const { account, setAccount } = AccountContext.getState();
    setAccount(Account.Construct({ ...account.responseData, postalAddress: postalAddress.responseData }));
  }
  return result.isOk();
}

/** Orders a SIM card by post. Returns the outcome, and the back end's reason for a refusal. */
export async function orderCard(order: CardOrder): Promise<{ fate: Fate; reason?: string }> {
  const { orderToken, isChangeOfMind, address } = order;
  const client = currentClient();
  const isSameCustomer = makeSameSignInCheck();
  if (address && !(await storeAddress(client, orderToken, address))) return { fate: 'refused' };

  const request = () =>
    isChangeOfMind ? client.changeSIMType(orderToken, SIMTypeEnum.PLASTIC) : client.confirmSIMSwap(orderToken);
  const result = await block(request, 1000);
  /** After a lost response: a used link has ordered the SIM; a refused one was replaced by a newer e-mail's. */
  const isTokenSpent = async () =>
    mayHaveWorked(result.getFailure()) &&
    (await client.verifySIMSwapToken(orderToken)).getFailure()?.statusCode === SPENT;
  const isOrderOfCard = async () => (await client.getOrder()).getSuccess()?.simType === SIMTypeEnum.PLASTIC;
  const fate = await fateOf(result, isChangeOfMind ? isOrderOfCard : isTokenSpent);
  if (fate !== 'done') return { fate, reason: result.getFailure()?.message };

  if (!isChangeOfMind && isSameCustomer()) await accountPreferences.setSIMOrderedTstamp(DateTime.now());
  await OrderContext.getState().hydrate();
  return { fate };
}
