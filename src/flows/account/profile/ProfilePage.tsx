/*
 * Lists the customer's details in two cards, the fixed ones above and the editable ones below.
 * `useProfile` supplies the account, its load state and the functions that change it, and
 * `useEditors` makes rows from these, each of which opens its own page. After a failed load a
 * retry stands in place of both cards and calls `read`.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { personalDetails } from './personalDetails';
import { useEditors } from './useEditors';
import { useProfile } from './useProfile';

/** The customer's personal details, some of which can be changed here. */
export function ProfilePage() {
  const profile = useProfile();
  const msisdn = useServiceContext((store) => store.service.msisdn);
  // Has to stay above the early return, since hooks must run in the same order on every render.
  const editors = useEditors(profile);
  // Also true while a security code is awaited: `useProfile` then leaves `load` at 'loading'.
  const isLoading = profile.load === 'loading';

  if (profile.load === 'failed') {
    return (
      <ScrollLayout testID="profile" insetForFixedNavBar>
        <Card>
          <LoadFailure onRetry={profile.read} />
        </Card>
      </ScrollLayout>
    );
  }
  return (
    <ScrollLayout testID="profile" insetForFixedNavBar>
      <Card isLoading={isLoading}>
        {personalDetails(profile.account, msisdn).map(({ title, value }) => (
          <CardLineItem key={title} title={title} label={value} />
        ))}
        <CardTextItem text={AppTexts.PP_CardFooter} showSeparator />
      </Card>
      <Card isLoading={isLoading}>
        {editors.map(({ testID, title, value, isDisabled, open }) => (
          <CardLineItem
            key={testID}
            testID={testID}
            title={title}
            label={value || '-'}
            isDisabled={isDisabled}
            onPress={open}
          />
        ))}
      </Card>
    </ScrollLayout>
  );
}
