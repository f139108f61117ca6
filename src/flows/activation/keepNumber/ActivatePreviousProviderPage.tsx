/*
 * Offers the list of providers, stores the chosen one and goes on to the plan type. The list comes
 * from a data provider that also reports loading and failure, and both are handed to the select
 * field. The number is merely passed through from one route to the next.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { PreviousProviderDataProvider } from './PreviousProviderDataProvider';
import { SelectComponent } from './SelectComponent';

/** Where the number comes from. That only makes the next pages easier to understand, and is sent nowhere. */
export function ActivatePreviousProviderPage() {
  const navigation = useAppNavigation();
  const { msisdn } = useRouteParams<'ActivatePreviousProviderPage'>();
  const { previousProvider, setPreviousProvider } = useActivateContext('previousProvider', 'setPreviousProvider');
  // Called on each render; `page` is read without a check, even while the list is loading or has
  // failed.
  const { page, isLoading, hasError } = PreviousProviderDataProvider(currentClient());
  const { providers } = page;

  function next(chosen?: string) {
    // The field gives back only a value, so the whole provider is looked up for the name and
    // messages on later pages. No choice, or a value that isn't in the list, stores null and still
    // goes on, and it also clears an earlier choice.
    setPreviousProvider(providers.find(({ value }) => value === chosen) ?? null);
    navigation.navigate('ActivatePlanTypePage', { msisdn });
  }

  return (
    <NavBarLayout insetForFixedNavBar>
      <SelectComponent
        prefixTestID="previous-provider"
        title={AppTexts.APPP_Title}
        subtitle={AppTexts.APPP_Subtitle}
        buttonLabel={AppTexts.APPP_NextButton}
        placeholder="Previous provider"
        listTitle="Select previous provider"
        emptyMessage="Select your previous service provider"
        items={providers.map(({ name, value }) => ({ label: name, value }))}
        initialValue={previousProvider?.value}
        isInitialising={isLoading}
        initialisingErrorMessage={hasError ? AppTexts.APPP_ErrorMessage : null}
        onSubmit={next}
      />
    </NavBarLayout>
  );
}
