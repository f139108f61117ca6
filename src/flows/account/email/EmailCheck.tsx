import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { block } from '../../../base/wait';
import { mayHaveWorked } from '../../../client/failureKinds';
import type { Outcome } from '../../../client/Outcome';
import { fillText } from '../../../models/formatters/fillText';
import type { ErrorResponse } from '../../../models/SDKModels';
import { inDoubt } from '../../../stores/inDoubt';
import { ModalPage } from '../../../ui/modal/ModalPage';

type Props = {
  email: string;
  theme: 'pink' | 'salmon';
  /** Has the e-mail sent again. */
  resend: () => Outcome<true>;
  onUpdate: () => void;
  /** Once the e-mail was sent again, or wasn't. */
  onDone: () => void;
  onClose: () => void;
};

/** Asks to open the e-mail that proves an address, and sends it again. */
export function EmailCheck({ email, theme, resend, onUpdate, onDone, onClose }: Props) {
  const [step, setStep] = useState<'asking' | 'sending' | 'sent' | ErrorResponse>('asking');
  const subtitle = fillText(AppTexts.ECP_Subtitle, { email });

  async function send() {
    setStep('sending');
    const sending = block(resend, 1000);
    Actioner.trigger(keyDefs.EMAIL_RESEND);
    const failure = (await sending).getFailure();
    setStep(failure ?? 'sent');
    if (!failure) Actioner.trigger(keyDefs.EMAIL_VERIFIED);
  }

  const done = { primaryButton: AppTexts.ECP_DismissButton, onPrimaryAction: onDone };
  const contents = {
    asking: {
      iconRef: 'envelope',
      title: AppTexts.ECP_Title,
      subtitle,
      primaryButton: AppTexts.ECP_PrimaryButton,
      // Doesn't wait for the request, so that the page can be left. `async`: else two quick presses would send two e-mails.
      onPrimaryAction: async () => void send(),
      secondaryButton: AppTexts.ECP_SecondaryButton,
      onSecondaryAction: onUpdate,
    },
    sending: { iconTheme: theme, iconRef: 'loading', title: AppTexts.ECP_L_Title },
    sent: { iconRef: 'envelope', title: AppTexts.ECP_S_Title, subtitle, ...done },
  };
  const failed = (failure: ErrorResponse) =>
    mayHaveWorked(failure)
      ? { ...inDoubt, subtitle: 'Please look for our email before you try again.' }
      : { iconRef: 'error', title: AppTexts.ECP_F_Title, subtitle: failure.message };
  const content = typeof step === 'string' ? contents[step] : { ...failed(step), ...done };
  return <ModalPage theme={theme} iconTheme="salmon" {...content} onClose={onClose} back={onClose} />;
}
