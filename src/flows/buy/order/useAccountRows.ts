/*
 * Builds the list of personal details shown with the order: a title, the present value and a
 * function that opens the page to edit it. Each edit page gets the current value, or a way to look
 * one up, and a callback that writes the answer to the buy store, returns to the summary and
 * reports the change. Names are checked before they are accepted, and a new email address also
 * starts a lookup of its external id. The rows are rebuilt from the store on each render.
 */
import { Actioner, type ActionKey, keyDefs } from '../../../base/Actioner';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useSDKContext } from '../../../client/SDKContext';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { BuyContext, useBuyContext } from '../../../stores/buy/BuyContext';
import { useExternalIdLookupService } from '../../common/useExternalIdLookupService';
import { checkFirstName, checkLastName, type NameProblem } from '../common/checkNames';
import { dateParts } from '../common/dateParts';
import type { NameCheck } from '../routeParams';

type Row = { title: string; value: string | null; open(): void };

/** The personal details of the order, each with the page that changes it. */
export function useAccountRows(): Row[] {
  const navigation = useAppNavigation();
  const { onboardingDetails: order, setOnboardingDetails } = useBuyContext('onboardingDetails', 'setOnboardingDetails');
  const { awsIdLookup } = useExternalIdLookupService(useSDKContext((sdk) => sdk.clientRef));

  type Patch = Parameters<typeof setOnboardingDetails>[0];
  // The report is the patch itself unless another one is given. A first name is stored and
  // reported as the same object, while a date of birth is stored as entered but reported in parts.
  const save = (patch: Patch, key: ActionKey, report: object = patch) => {
    setOnboardingDetails(patch);
    Actioner.trigger(key, report);
    navigation.navigate('BuySummaryPage'); // closes the page that was opened for it
  };

  // Both names share one edit page and differ in their texts, their check and what is done with an
  // accepted name.
  const nameRow = (
    title: string,
    value: string | null,
    texts: { title: string; subtitle: string; buttonLabel: string; placeholder: string; emptyMessage: string },
    check: (name: string) => Promise<NameProblem | null>,
    accept: (name: string) => void,
  ): Row => {
    // There are three ways out. No problem: the name is accepted, which also leaves the page. A
    // problem that is not a refusal goes to setFailure, and the name is not stored. A refusal
    // marks the name itself as invalid, and the message is set before the error is forced to show.
    const onDone: NameCheck = async (name, setForceError, setInvalidMessage, setFailure) => {
      const problem = await check(name);
      if (!problem) return accept(name);
      if (!problem.isRefused) return setFailure(problem.message);
      setInvalidMessage(problem.message);
      setForceError(true);
    };
    const maxLength = AppConfig.constants.nameInputMaxLength;
    const params = { ...texts, value: value ?? '', maxLength, profanityCheck: true, onDone };
    return { title, value, open: () => navigation.navigate('EditPreferredNamePage', params) };
  };

  // The current number has a row only if the customer keeps it; otherwise its place holds false,
  // which the filter at the end removes. The last name is checked together with the first name
  // that the order has at this render.
  const rows: (Row | false)[] = [
    nameRow(
      AppTexts.BSuP_FirstNameLabel,
      order.firstName,
      {
        title: AppTexts.BFNP_Title,
        subtitle: AppTexts.BFNP_Subtitle,
        buttonLabel: AppTexts.BFNP_EditButton,
        placeholder: AppTexts.BFNP_Placeholder,
        emptyMessage: AppTexts.BFNP_EmptyMessage,
      },
      checkFirstName,
      (firstName) => save({ firstName }, keyDefs.BUY_SET_FIRST_NAME),
    ),
    nameRow(
      AppTexts.BSuP_LastNameLabel,
      order.lastName,
      {
        title: AppTexts.BLNP_Title,
        subtitle: AppTexts.BLNP_Subtitle,
        buttonLabel: AppTexts.BLNP_EditButton,
        placeholder: AppTexts.BLNP_Placeholder,
        emptyMessage: AppTexts.BLNP_EmptyMessage,
      },
      (lastName) => checkLastName(order.firstName ?? '', lastName),
      (lastName) => save({ lastName }, keyDefs.BUY_SET_LAST_NAME),
    ),
    Boolean(order.keepCurrentNumber) && {
      title: AppTexts.BSuP_CurrentNumberLabel,
      value: FormatMobile(order.currentNumber),
      open: () =>
        navigation.navigate('EditMobileNumberPage', {
          title: AppTexts.BCuNP_Title,
          subtitle: AppTexts.BCuNP_Subtitle,
          buttonLabel: AppTexts.BCuNP_EditButton,
          value: order.currentNumber ?? '',
          placeholder: AppTexts.BCuNP_Placeholder,
          validate: true,
          onDone: (currentNumber) => save({ currentNumber }, keyDefs.BUY_SET_CURRENT_NUMBER),
        }),
    },
    {
      title: AppTexts.BSuP_EmailLabel,
      value: order.email,
      open: () =>
        navigation.navigate('EditEmailPage', {
          title: AppTexts.BEP_Title,
          subtitle: AppTexts.BEP_Subtitle,
          buttonLabel: AppTexts.BEP_EditButton,
          value: order.email ?? '',
          // Does not use save, because the report has to wait for the lookup while the customer is
          // already back on the summary.
          async onDone(email) {
            setOnboardingDetails({ email });
            navigation.navigate('BuySummaryPage');
            await awsIdLookup(email); // after the store has dropped the id of the old address
            const isCurrent = BuyContext.getState().onboardingDetails.email === email; // it may be corrected once more
            if (isCurrent) Actioner.trigger(keyDefs.BUY_SET_EMAIL, { email }); // into the profile of the new address
          },
        }),
    },
    {
      title: AppTexts.BSuP_DOBLabel,
      value: order.dob,
      open: () =>
        navigation.navigate('EditDOBPage', {
          title: AppTexts.BDP_Title,
          subtitle: AppTexts.BDP_Subtitle,
          buttonLabel: AppTexts.BDP_EditButton,
          value: order.dob ?? '',
          onDone: (dob) => save({ dob }, keyDefs.BUY_SET_DOB, { dob: dateParts(dob) }),
        }),
    },
    {
      title: AppTexts.BSuP_ResidentialLabel,
      value: order.residentialAddress.formattedAddress,
      open: () =>
        navigation.navigate('AddressLookupPage', {
          // The order keeps the whole address, while the report gets only its responseData.
          onDone: (residentialAddress) =>
            save({ residentialAddress }, keyDefs.BUY_SET_RESIDENTIAL_ADDRESS, {
              residentialAddress: residentialAddress.responseData,
            }),
        }),
    },
  ];
  return rows.filter((row) => row !== false);
}
