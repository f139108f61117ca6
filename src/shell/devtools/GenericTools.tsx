/*
 * Offers shortcuts that need no busy state: two open pages of the app, and one sends a test
 * message to the error reporter.
 */
import { useAppNavigation } from '../../base/routeParams';
import { showAlert } from '../../native/alert';
import * as errorReporter from '../../native/errorReporter';
import { ButtonAction } from '../../ui/buttons/ButtonAction';
import { ToolSection } from './ToolSection';

/**
 * The alert follows at once and doesn't wait for the report, so it is no proof of delivery.
 */
function captureSentry() {
  errorReporter.captureMessage('Manual Sentry capture triggered');
  showAlert('Thanks for the logs!');
}

export function GenericTools() {
  const navigation = useAppNavigation();
  // The parameter tells the page that it was opened by hand, without a token being passed along.
  const verifyEmail = () => navigation.navigate('ActivateEmailVerifiedPage', { manuallyGetVerificationToken: true });
  return (
    <ToolSection title="GENERIC">
      <ButtonAction disableBoundingBox showSeparator onPress={() => navigation.navigate('PushNotificationPage')}>
        Push permission
      </ButtonAction>
      <ButtonAction disableBoundingBox showSeparator onPress={verifyEmail}>
        Verify email
      </ButtonAction>
      <ButtonAction disableBoundingBox onPress={captureSentry}>
        Capture Sentry events
      </ButtonAction>
    </ToolSection>
  );
}
