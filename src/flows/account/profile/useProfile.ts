import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { currentClient } from '../../../client/currentClient';
import { isAnswerLost } from '../../../client/fateOf';
import { Account, type Address, type ErrorResponse, type Result } from '../../../models/SDKModels';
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

  /** Resolves why the change was not stored, or null. Without a word, it only waits for a security code. */
  async function store(request: Promise<Result<unknown, ErrorResponse>>, change: Change) {
    const failure = (await request).getFailure();
    if (!failure) {
      const { account, setAccount } = AccountContext.getState();
      changeOwn(change);
      setAccount(Account.Construct(change(account.responseData)));
      return null;
    }
    if (isAnswerLost(failure)) setLoad('loading'); // it may be stored all the same: so it is read again
    return needsCode(failure) ? '' : failure.message;
  }

  return {
    account: isActivationCompleted ? own : known,
    load: isActivationCompleted ? load : 'loaded',
    isActivationCompleted,
    read,
    savePreferredName: (preferredName: string) =>
      store(currentClient().updatePreferredName(preferredName, isActivationCompleted), (record) => ({
        ...record,
        relatedParty: { ...record.relatedParty, preferredName },
      })),
    saveAddress: (kind: 'billingAddress' | 'postalAddress') => (address: Address) =>
      store(currentClient().updateAccount({ [kind]: address }), (record) => ({
        ...record,
        [kind]: address.responseData,
      })),
    /** The new address counts once its link is opened. */
    notePendingEmail: (newUnverifiedEmail: string) =>
      changeOwn((record) => ({ ...record, account: { ...record.account, newUnverifiedEmail } })),
  };
}
