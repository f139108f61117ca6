/*
 * Builds the rows for the preferred name, the email and the two addresses, each with its current
 * value and an `open` that leads to its editor. The editors get functions of `useProfile` as
 * callbacks, so a stored change alters the profile and the rows are built anew from it. Until the
 * service is active, the email and the addresses are disabled, while the name can be changed
 * already.
 */
import type { ReactNode } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { NavigationService } from '../../../base/NavigationService';
import { useAppNavigation } from '../../../base/routeParams';
import { useLater } from '../../../ui/hooks/useLater';
import { StyledText } from '../../../ui/text/StyledText';
import { Colors } from '../../../ui/theme/Colors';
import type { useProfile } from './useProfile';

type Editor = { testID: string; title: ReactNode; value: string | null; isDisabled?: boolean; open(): void };

/** The details that customers change themselves, each with the page for it. */
export function useEditors(profile: ReturnType<typeof useProfile>): Editor[] {
  const navigation = useAppNavigation();
  const later = useLater();
  const { account, savePreferredName, saveAddress, notePendingEmail, noteDoubt } = profile;
  const isDisabled = !profile.isActivationCompleted;
  // An address that isn't verified yet takes precedence over the confirmed one, both in the value
  // shown and in the page that opens.
  const pendingEmail = account.newUnverifiedEmail;

  return [
    {
      testID: 'profile-preferredName',
      title: AppTexts.PP_PreferredName,
      value: account.preferredName,
      open() {
        // The returned handle closes this very page once the name is stored.
        const editor = NavigationService.open('EditPreferredNamePage', {
          title: AppTexts.EPNP_Title,
          subtitle: AppTexts.EPNP_Subtitle,
          placeholder: AppTexts.EPNP_Placeholder,
          buttonLabel: AppTexts.EPNP_ButtonLabel,
          value: '',
          async onDone(name, _setForceError, _setInvalidMessage, setFailure) {
            const failure = await savePreferredName(name);
            setFailure(failure);
            // Only null means stored. An empty string means that a security code is being asked
            // for, so a check for any falsy value would close the editor too early. The timer lets
            // the editor take in `setFailure` before it closes.
            if (failure === null) later(editor.close, 0);
          },
        });
      },
    },
    {
      testID: 'profile-email',
      title: pendingEmail ? (
        <StyledText>
          {AppTexts.PP_Email} <StyledText style={{ color: Colors.RED }}>(not verified)</StyledText>
        </StyledText>
      ) : (
        AppTexts.PP_Email
      ),
      value: pendingEmail ?? account.email,
      isDisabled,
      // A pending address leads to its check, otherwise a new one is asked for. Both pages report
      // in the same way: `notePendingEmail` puts the new address into this row, and `noteDoubt`
      // has the account read again when the profile is back in front.
      open: () =>
        pendingEmail
          ? navigation.navigate('UpdateEmailCheckPage', {
              email: pendingEmail,
              onSuccess: notePendingEmail,
              onDoubt: noteDoubt,
            })
          : navigation.navigate('UpdateEmailInputPage', {
              showCloseButton: true,
              showBackButton: false,
              onSuccess: notePendingEmail,
              onDoubt: noteDoubt,
            }),
    },
    {
      testID: 'profile-homeAddress',
      title: AppTexts.PP_HomeAddress,
      value: account.billingAddress.formattedAddress,
      isDisabled,
      // `saveAddress` takes the kind here and returns the function that later receives the chosen
      // address.
      open: () =>
        navigation.navigate('AddressLookupPage', {
          placeholder: AppTexts.PP_HomeAddress_LookupPlaceholder,
          popOnDone: false,
          showBusinessName: false,
          onDone: saveAddress('billingAddress'),
        }),
    },
    {
      testID: 'profile-deliveryAddress',
      title: AppTexts.PP_DeliveryAddress,
      value: account.postalAddress.formattedAddress,
      isDisabled,
      // The same lookup as for the home address, but with business names, and stored as
      // `postalAddress`.
      open: () =>
        navigation.navigate('AddressLookupPage', {
          placeholder: AppTexts.PP_DeliveryAddress_LookupPlaceholder,
          popOnDone: false,
          showBusinessName: true,
          onDone: saveAddress('postalAddress'),
        }),
    },
  ];
}
