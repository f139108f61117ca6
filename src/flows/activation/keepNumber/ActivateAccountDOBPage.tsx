/*
 * Asks for the date of birth and submits it as proof for the number. `usePortProof`, given
 * `savePort`, supplies both the submit function and the props that the form shares with it, and
 * the provider's name from the store fills the subtitle.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { coerceSlashDelimitedDate } from '../../../models/formatters/coerceSlashDelimitedDate';
import { fillText } from '../../../models/formatters/fillText';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { DOBComponent } from '../../../ui/fields/DOBComponent';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { providerName } from './providerName';
import { savePort } from './savePort';
import { usePortProof } from './usePortProof';

/** Proves a prepaid number. */
export function ActivateAccountDOBPage() {
  const provider = useActivateContext(({ previousProvider }) => providerName(previousProvider));
  // `submit` is kept out of the props for the form because it takes an object, while the form
  // hands over a plain date.
  const { submit, ...form } = usePortProof(savePort);
  return (
    <NavBarLayout insetForFixedNavBar>
      <DOBComponent
        {...form}
        prefixTestID="port-dob"
        title={AppTexts.AADP_Title}
        subtitle={fillText(AppTexts.AADP_Subtitle, { provider })}
        buttonLabel={AppTexts.AADP_NextButton}
        onSubmit={(date) => {
          Actioner.trigger(keyDefs.PORT_ACCOUNT_DOB);
          // The typed date is converted first, so the proof doesn't carry the raw text of the
          // field. The promise isn't awaited here.
          void submit({ birthdate: coerceSlashDelimitedDate(date) });
        }}
      />
    </NavBarLayout>
  );
}
