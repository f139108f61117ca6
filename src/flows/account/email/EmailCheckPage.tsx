/*
 * Fills the shared EmailCheck with the activation's address and decides where its buttons lead:
 * correcting opens EmailUpdatePage, finishing goes to TabHome, closing goes back one page.
 * EmailCheck itself runs the resend and shows how it ended.
 */
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { EmailCheck } from './EmailCheck';

/** Before the activation: the address given at purchase waits for its verification. */
export function EmailCheckPage() {
  const navigation = useAppNavigation();
  const email = useActivateContext((store) => store.account.email);
  return (
    <EmailCheck
      theme="pink"
      email={email ?? ''}
      resend={() => currentClient().resendVerificationEmail()}
      onUpdate={() => navigation.navigate('EmailUpdatePage')}
      onDone={() => navigation.navigate('TabHome')}
      onClose={() => navigation.goBack()}
    />
  );
}
