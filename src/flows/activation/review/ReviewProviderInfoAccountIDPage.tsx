/*
 * Asks for the account number again and sends the port once more, with the number and plan type
 * that `usePortProof` reads from the route.
 */
import { AppTexts } from '../../../base/AppTexts';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { AccountIDForm } from '../keepNumber/AccountIDForm';
import { usePortProof } from '../keepNumber/usePortProof';
import { resubmitPort } from './resubmitPort';
import { useReviewStep } from './useReviewStep';

export function ReviewProviderInfoAccountIDPage() {
  // `form` holds `isLoading`, `refusal` and `onChange`; the last one clears the refusal.
  const { submit, ...form } = usePortProof(resubmitPort);
  useReviewStep('ReviewProviderInfoAccountIDPage');
  return (
    <NavBarLayout insetForFixedNavBar>
      <AccountIDForm
        {...form}
        title={AppTexts.RPIAIP_Title}
        subtitle={AppTexts.RPIAIP_Subtitle}
        buttonLabel={AppTexts.RPIAIP_NextButton}
        placeholder={AppTexts.RPIAIP_Placeholder}
        isValid
        onSubmit={(accountNumber) => void submit({ accountNumber })}
      />
    </NavBarLayout>
  );
}
