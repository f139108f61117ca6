/*
 * Fills the shared EmailCheck with an address that comes by route and not from a store.
 */
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { EmailCheck } from './EmailCheck';

/** A new address of an active customer still waits for its link. */
export function UpdateEmailCheckPage() {
  const navigation = useAppNavigation();
  // What remains besides the address is handed on untouched to UpdateEmailInputPage, which reads
  // its onSuccess and onDoubt from there.
  const { email = '', ...callbacks } = useRouteParams<'UpdateEmailCheckPage'>();
  return (
    <EmailCheck
      theme="salmon"
      email={email}
      resend={() => currentClient().updateEmailOTP(email)}
      onUpdate={() => navigation.push('UpdateEmailInputPage', callbacks)}
      onDone={() => navigation.getParent()?.goBack()}
      onClose={() => navigation.navigate('ProfilePage')}
    />
  );
}
