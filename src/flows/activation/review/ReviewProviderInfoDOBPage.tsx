/*
 * Asks for the date of birth again and sends the port once more, with the date converted by
 * `coerceSlashDelimitedDate` first.
 */
import { AppTexts } from '../../../base/AppTexts';
import { coerceSlashDelimitedDate } from '../../../models/formatters/coerceSlashDelimitedDate';
import { DOBComponent } from '../../../ui/fields/DOBComponent';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { usePortProof } from '../keepNumber/usePortProof';
import { resubmitPort } from './resubmitPort';
import { useReviewStep } from './useReviewStep';

export function ReviewProviderInfoDOBPage() {
  // The hook takes `msisdn` and `planType` from this page's route, so whoever navigates here has
  // to pass both; they go out together with the birthdate.
  const { submit, ...form } = usePortProof(resubmitPort);
  useReviewStep('ReviewProviderInfoDOBPage');
  return (
    <NavBarLayout insetForFixedNavBar>
      <DOBComponent
        {...form}
        prefixTestID="port-dob"
        title={AppTexts.RPIDP_Title}
        subtitle={AppTexts.RPIDP_Subtitle}
        buttonLabel={AppTexts.RPIDP_NextButton}
        onSubmit={(date) => void submit({ birthdate: coerceSlashDelimitedDate(date) })}
      />
    </NavBarLayout>
  );
}
