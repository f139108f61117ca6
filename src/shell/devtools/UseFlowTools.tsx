/*
 * Offers three buttons that each send one request to a back end and show nothing of the outcome.
 * Two of them call helper functions defined here, and the third asks the current client for an OTP
 * code.
 */
import { currentClient } from '../../client/currentClient';
import { getHelperAPIClient } from '../../client/getHelperAPIClient';
import { createHttpClient } from '../../client/http';
import { SDKContext } from '../../client/SDKContext';
import { ButtonAction } from '../../ui/buttons/ButtonAction';
import { ToolSection } from './ToolSection';

/** Where a developer's own machine plays the back end. */
const LOCAL_BACK_END = 'http://localhost:3000/api/v1';

// The HTTP client reports failures itself, and there is nothing more to say of them.
const resetMockDB = () =>
  void createHttpClient({ baseURL: LOCAL_BACK_END })
    .delete('/db')
    .catch(() => {});

/**
 * The token is read from the store at the moment of the press, so a sign-in after rendering
 * counts. Without a token no request is sent, and a failed one is swallowed.
 */
function toggleIsRoamingFlag() {
  const token = SDKContext.getState().halmAuthCredentialsRef.current?.token;
  if (token)
    getHelperAPIClient(token)
      .post('/toggle-roaming-flag')
      .catch(() => {});
}

export const UseFlowTools = ({ isBusy }: { isBusy: boolean }) => (
  <ToolSection title="USE FLOW" note="Don't use this unless you know what you're doing!" isBusy={isBusy}>
    <ButtonAction disableBoundingBox onPress={resetMockDB}>
      Reset Mock DB
    </ButtonAction>
    <ButtonAction disableBoundingBox onPress={toggleIsRoamingFlag}>
      Toggle Is Roaming Flag
    </ButtonAction>
    <ButtonAction disableBoundingBox onPress={() => void currentClient().getOTPCode(false)}>
      Test GET OTP Code
    </ButtonAction>
  </ToolSection>
);
