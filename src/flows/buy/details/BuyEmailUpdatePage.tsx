/*
 * Lets the customer correct the e-mail address of the new account. The work is done by
 * useEmailUpdate, which gets the navigation and the name of the confirmation page; this page
 * passes the hook's loading state, failure and handlers on to the form. Editing the field calls
 * clearError, so an old failure does not stay beside a new address.
 */
import { StyleSheet, View } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ComponentLayoutVariant, LayoutVariantContext } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useStay } from '../../../ui/hooks/useStay';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Colors } from '../../../ui/theme/Colors';
import { EmailComponent } from '../../common/EmailComponent';
import { useEmailUpdate } from '../../common/useEmailUpdate';

/** Corrects the e-mail address of an account that has just been made. */
export function BuyEmailUpdatePage() {
  const navigation = useAppNavigation();
  const { isLoading, failure, isOwnEmail, handleSubmit, clearError } = useEmailUpdate(
    navigation,
    'BuyEmailUpdatedConfirmationPage',
  );

  useBackButton(() => navigation.goBack());
  // Tied to isLoading, so the hold applies only while the update runs.
  useStay(isLoading); // whoever has left would not hear that the address has changed

  return (
    <View style={styles.page}>
      <NavBarLayout backgroundColor={Colors.PINK}>
        <LayoutVariantContext.Provider value={ComponentLayoutVariant.REGULAR}>
          <EmailComponent
            prefixTestID="EmailUpdatePage"
            title={AppTexts.EUP_BP_Title}
            subtitle={AppTexts.EUP_BP_Subtitle}
            buttonLabel={AppTexts.EUP_BP_NextButton}
            isLoading={isLoading}
            failure={failure}
            isOwnEmail={isOwnEmail}
            onSubmit={handleSubmit}
            onChange={clearError}
          />
        </LayoutVariantContext.Provider>
      </NavBarLayout>
    </View>
  );
}

/**
 * NavBarLayout is not given insetForFixedNavBar here, so the page itself leaves room for the top
 * inset and the bar. The strip this opens has the same pink as the layout below it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT, backgroundColor: Colors.PINK },
});
