import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import type { Client } from '../../../client/Client';
import { currentClient } from '../../../client/currentClient';
import { doubtOf, fateOf } from '../../../client/fateOf';
import { Account, type Address, type Result } from '../../../models/SDKModels';
import { makeSameSignInCheck } from '../../../start/appAuthentication';
import { AccountContext, useAccountContext } from '../../../stores/account/AccountContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { needsCode } from '../needsCode';

type AccountRecord = Account['responseData'];
type Change = (record: AccountRecord) => AccountRecord;

/**
 * The customer's details and what changes them. Once the service is active they take a security code to read, so the
 * page has them to itself; before that it shows what the app knows already.
 */
export function useProfile() {
  const isActivationCompleted = useServiceContext((store) => store.service.isActivationCompleted);
  const known = useAccountContext((store) => store.account);
  const [own, setOwn] = useState(Account.ConstructEmpty);
  const [load, setLoad] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const isReading = useRef(false);
  /** A change that got no clear answer may still be carried out. */
  const isInDoubt = useRef(false);

  async function read() {
    if (isReading.current) return;
    isReading.current = true;
    setLoad('loading');
    const result = await currentClient().getAccountOTP();
    isReading.current = false;
    if (result.isOk()) {
      setOwn(result.getSuccess());
      setLoad('loaded');
    } else if (!needsCode(result.getFailure())) setLoad('failed');
  }

  // After a security code was given, too: its page lay over this one.
  const readWhenMissing = useEffectEvent((hasOwn: boolean) => {
    const isStale = isInDoubt.current;
    isInDoubt.current = false;
    if (hasOwn && (isStale || load !== 'loaded')) void read();
    else if (isStale) void AccountContext.getState().getAccount();
  });
  useFocusEffect(useCallback(() => readWhenMissing(isActivationCompleted), [isActivationCompleted]));

  const changeOwn = (change: Change) => setOwn((account) => Account.Construct(change(account.responseData)));

  /**
   * Resolves why the change was not stored, or null. Without a word, it only waits for a security code. After a failure
   * `holds` looks at the account of now: it may be stored all the same, by this try or an earlier one.
   */
  async function store(
    request: (client: Client) => Promise<Result<unknown>>,
    change: Change,
    holds: (account: Account) => boolean,
  ) {
    const isSameCustomer = makeSameSignInCheck();
    const client = currentClient();
    const result = await request(client);
    const failure = result.getFailure();
    if (failure && needsCode(failure)) return '';
    const fate = await fateOf(result, async () => {
      const read = isActivationCompleted ? client.getAccountOTP() : client.getAccountLimited();
      const account = (await read).getSuccess();
      return account !== undefined && holds(account);
    });
    if (fate === 'done') {
      const { account, setAccount } = AccountContext.getState();
      changeOwn(change);
      if (isSameCustomer()) setAccount(Account.Construct(change(account.responseData)));
      return null;
    }
    if (fate === 'refused') return failure?.message ?? null;
    isInDoubt.current = true;
    return doubtOf(failure).message;
  }

  return {
    account: isActivationCompleted ? own : known,
    load: isActivationCompleted ? load : 'loaded',
    isActivationCompleted,
    read,
    savePreferredName: (preferredName: string) =>
      store(
        (client) => client.updatePreferredName(preferredName, isActivationCompleted),
        (record) => ({ ...record, relatedParty: { ...record.relatedParty, preferredName } }),
        (account) => account.preferredName === preferredName,
      ),
    saveAddress: (kind: 'billingAddress' | 'postalAddress') => (address: Address) =>
      store(
        (client) => client.updateAccount({ [kind]: address }),
        (record) => ({ ...record, [kind]: address.responseData }),
        (account) => account[kind].formattedAddress === address.formattedAddress,
      ),
    /** The new address counts once its link is opened. */
    notePendingEmail: (newUnverifiedEmail: string) =>
      changeOwn((record) => ({ ...record, account: { ...record.account, newUnverifiedEmail } })),
    /** What is shown is read again when the page is back in front. */
    noteDoubt() {
      isInDoubt.current = true;
    },
  };
}
