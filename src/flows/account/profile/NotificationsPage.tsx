/*
 * Shows a switch for each way of sending marketing, built from one table of channels. A switch
 * starts with the consent held in the account store and gets two functions, one to read the
 * consent anew and one to change it. The value it hands back goes into the store for its own
 * channel, and the others stay as they are.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import * as errorReporter from '../../../native/errorReporter';
import { requestPermission } from '../../../native/permissions';
import { AccountContext, useAccountContext } from '../../../stores/account/AccountContext';
import { Card } from '../../../ui/cards/Card';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { AsyncCardSwitchItem } from '../../../ui/fields/AsyncCardSwitchItem';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';

/**
 * `as const` keeps the names literal, so `Channel` becomes 'push' | 'email' | 'sms' and grows with
 * the table.
 */
const channels = [
  { channel: 'push', label: AppTexts.NP_PushNotifications },
  { channel: 'email', label: AppTexts.NP_Emails },
  { channel: 'sms', label: AppTexts.NP_SMS },
] as const;
type Channel = (typeof channels)[number]['channel'];

/** Null: nobody can tell. */
async function readConsent(channel: Channel) {
  // The answer covers the channels together, and each switch picks its own.
  const result = await AccountContext.getState().getMarketingPreferences();
  return result.isOk() ? result.getSuccess()[channel].isEnabled : null;
}

async function changeConsent(channel: Channel, isEnabled: boolean) {
  const result = await AccountContext.getState().changeMarketingChannel(channel, isEnabled);
  // The phone is asked for permission only after consent to push was stored. Nothing waits for the
  // answer, so the switch isn't held up by the prompt, and an error there doesn't undo the
  // consent.
  if (channel === 'push' && isEnabled && result.isOk()) {
    requestPermission('notifications').catch(errorReporter.captureException); // the home registers it
  }
  Actioner.trigger(keyDefs.PROFILE_SETTINGS, {
    setting_name: `Notifications ${channel}`,
    setting_value: isEnabled ? 'Yes' : 'No',
  });
  return result;
}

/** On which ways the customer takes marketing. */
export function NotificationsPage() {
  const preferences = useAccountContext((store) => store.marketingPreferences);
  // Taken from the store without subscribing; only a change of the preferences needs a new render.
  const { setMarketingPreferences } = AccountContext.getState();
  return (
    <ScrollLayout testID="notifications" insetForFixedNavBar>
      <Card>
        <CardTextItem text={AppTexts.NP_HeaderText} />
        {channels.map(({ channel, label }) => (
          <AsyncCardSwitchItem
            key={channel}
            testID={`notifications-${channel}`}
            label={label}
            initialValue={preferences[channel].isEnabled}
            setInitialValue={(isEnabled) => setMarketingPreferences((held) => ({ ...held, [channel]: { isEnabled } }))}
            fetchFn={() => readConsent(channel)}
            toggleFn={(isEnabled) => changeConsent(channel, isEnabled)}
          />
        ))}
      </Card>
    </ScrollLayout>
  );
}
