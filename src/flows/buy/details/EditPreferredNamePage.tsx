/*
 * Edits a name in a modal and lets the opener decide whether it will do. On submitting, old
 * complaints are cleared, the opener's onDone is awaited, and the setters it was given bring back
 * what it found wrong.
 */
import { useState } from 'react';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { EditModal } from '../common/EditModal';
import { BuyNameInput } from './BuyNameInput';

/**
 * Stands in for a missing onDone and for the setters an opener may not use, so submit can call and
 * pass them without testing.
 */
const noCheck = () => {};

/** Changes a name. Its opener may refuse the new one. */
export function EditPreferredNamePage() {
  const {
    title = 'Edit Preferred Name',
    maxLength = AppConfig.constants.preferredNameInputMaxLength,
    profanityCheck = false,
    onDone = noCheck,
    ...params
  } = useRouteParams<'EditPreferredNamePage'>();
  const [isLoading, setIsLoading] = useState(false);
  const [forceError, setForceError] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const [invalidMessage, setInvalidMessage] = useState<string>(AppTexts.BFNP_InvalidMessage);

  async function submit(name: string) {
    if (isLoading) return;
    setIsLoading(true);
    // Lowered before each attempt, because BuyNameInput reacts to a change of forceError and not
    // to a repeated true.
    setForceError(false);
    setFailure(null);
    // Only with profanityCheck can the opener mark the name as wrong or replace the invalid
    // message. Otherwise it can report no more than a failure.
    if (profanityCheck) await onDone(name, setForceError, setInvalidMessage, setFailure);
    else await onDone(name, noCheck, noCheck, setFailure);
    setIsLoading(false);
  }

  return (
    <EditModal isBusy={isLoading}>
      <BuyNameInput
        prefixTestID="edit"
        title={title}
        subtitle={params.subtitle}
        buttonLabel={params.buttonLabel}
        placeholder={params.placeholder}
        emptyMessage={params.emptyMessage}
        value={params.value}
        maxLength={maxLength}
        isLoading={isLoading}
        forceError={forceError}
        invalidMessage={invalidMessage}
        forcedMessage={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </EditModal>
  );
}
