import type { Customer } from './Customer';

/** What the customer still has to do before the service can be activated. */
export function openSteps({ account: { account }, order: { sim, portin } }: Customer) {
  const proof = portin?.portinType === 'PREPAID' ? portin.birthdate : portin?.portinType && portin.accountNumber;
  const steps = {
    'verify the email address': account.isEmailVerified,
    'prove the identity': account.isVerified,
    'give a SIM': sim?.iccid,
    // A number that is kept comes first, its eSIM afterwards.
    'install the eSIM': !sim?.isESIM || portin || sim.esimStatus === 'success',
    'give the previous provider’s details': !portin || (portin.msisdn && proof),
  };
  return Object.entries(steps)
    .filter(([, isDone]) => !isDone)
    .map(([step]) => step);
}
