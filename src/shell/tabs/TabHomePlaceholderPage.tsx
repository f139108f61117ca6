/*
 * Draws a scrolling list of buttons: one for the developer menu, one for each name in `pages` and
 * one to log out. A name in that list serves as route, label and React key at once, so it must be
 * unique and belong to a page that opens without parameters.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useAppNavigation } from '../../base/routeParams';
import { logOut } from '../../start/logOut';
import { loginFlow } from '../../start/startFlows';
import { ButtonAction } from '../../ui/buttons/ButtonAction';
import { PageTitle } from '../../ui/text/PageTitle';
import { AppDimensions } from '../../ui/theme/AppDimensions';

/** Finished pages that only unbuilt ones open. */
const pages = [
  'FAQPage',
  'ESIMInfoPage',
  'BraintreePage',
  'ChangePasswordStack',
  'ChangePaymentMethodStack',
  'SetPINCodeStack',
  'VerifyEmailStack',
  'UpdateEmailStack',
  'PromoCodeStack',
] as const;

/** Leads to what is finished, until there is a home page. */
export function TabHomePlaceholderPage() {
  const navigation = useAppNavigation();
  // The login flow starts only after `logOut` has finished, not alongside it.
  return (
    <ScrollView testID="home-placeholder" contentContainerStyle={styles.content}>
      <PageTitle title="Home" />
      <ButtonAction showSeparator onPress={() => navigation.navigate('DebugPage')}>
        Dev menu
      </ButtonAction>
      {pages.map((name) => (
        <ButtonAction key={name} showSeparator onPress={() => navigation.navigate(name)}>
          {name}
        </ButtonAction>
      ))}
      <ButtonAction onPress={() => void logOut().then(() => loginFlow())}>Logout</ButtonAction>
    </ScrollView>
  );
}

/**
 * The padding at the top starts the title below the inset and the height of a navigation bar.
 */
const styles = StyleSheet.create({
  content: { paddingTop: AppDimensions.TOP_INSET + AppDimensions.NAVBAR_HEIGHT, paddingBottom: 40 },
});
