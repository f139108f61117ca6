import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { Account, type Address, type Result } from '../../../models/SDKModels';
import { untilSignInChanges } from '../../../start/appAuthentication';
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
  const readWhenMissing = useEffectEvent(() => {
    if (load !== 'loaded') void read();
  });
  useFocusEffect(
    useCallback(() => {
      if (isActivationCompleted) readWhenMissing();
    }, [isActivationCompleted]),
  );

  const changeOwn = (change: Change) => setOwn((account) => Account.Construct(change(account.responseData)));

  /** After a failure `holds` looks at the account of now: it may be stored all the same, by this try or an earlier one. */
  const fateOfChange = (result: Result<unknown>, holds: (account: Account) => boolean) =>
    fateOf(result, async () => {
      const { getAccountOTP, getAccountLimited } = currentClient();
      const account = (await (isActivationCompleted ? getAccountOTP() : getAccountLimited())).getSuccess();
      return account !== undefined && holds(account);
    });

  /** Resolves why the change was not stored, or null. Without a word, it only waits for a security code. */
  async function store(request: Promise<Result<unknown>>, change: Change, holds: (account: Account) => boolean) {
    const isSameCustomer = untilSignInChanges();
    const result = await request;
    if (!result.isOk() && needsCode(result.getFailure())) return '';
    const fate = await fateOfChange(result, holds);
    if (fate === 'done') {
      const { account, setAccount } = AccountContext.getState();
      changeOwn(change);
      if (isSameCustomer()) setAccount(Account.Construct(change(account.responseData)));
      return null;
    }
    if (fate === 'open') setLoad('loading'); // it may still be stored: so it is read again
    return result.getFailure()?.message ?? null;
  }

  return {
    account: isActivationCompleted ? own : known,
    load: isActivationCompleted ? load : 'loaded',
    isActivationCompleted,
    read,
    savePreferredName: (preferredName: string) =>
      store(
        currentClient().updatePreferredName(preferredName, isActivationCompleted),
        (record) => ({ ...record, relatedParty: { ...record.relatedParty, preferredName } }),
        (account) => account.preferredName === preferredName,
      ),
    saveAddress: (kind: 'billingAddress' | 'postalAddress') => (address: Address) =>
      store(
        currentClient().updateAccount({ [kind]: address }),
        (record) => ({ ...record, [kind]: address.responseData }),
        (account) => account[kind].formattedAddress === address.formattedAddress,
      ),
    /** The new address counts once its link is opened. */
    notePendingEmail: (newUnverifiedEmail: string) =>
      changeOwn((record) => ({ ...record, account: { ...record.account, newUnverifiedEmail } })),
  };
}
