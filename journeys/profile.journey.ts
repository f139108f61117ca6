/*
 * Changes a customer's password, name, addresses and marketing consents through the settings, and
 * checks both the page and the sandbox's record. The record is the sandbox's own object, so what
 * is fetched at the start of a journey shows later changes. Failures and slow replies are switched
 * on just before the step they concern and taken back before the step is repeated. That shows that
 * an error leaves the customer where they were, and that a second try succeeds.
 */
import { DEMO_PASSWORD } from '../sandbox/world/demoCustomers';
import { button, customerOf, expect, hasCode, openSetting, pressBack, test } from './journey';

/**
 * Must differ from the demo password, because the app refuses one that was in use before.
 */
const NEW_PASSWORD = 'Fresh1234';

test('a new password counts from now on', async ({ start, sandbox }) => {
  const ada = hasCode(customerOf(sandbox, 'ada'));
  const app = await start({ signedInAs: 'ada' });
  await openSetting(app, 'Security settings');
  await button(app, 'Change password').click();
  const current = app.getByTestId('current-password').getByLabel('Password', { exact: true });
  await current.fill('Wrong1234');
  await current.press('Enter');
  await expect(app.getByText('This is not the correct password')).toBeVisible();
  // Filling replaces the wrong password, and the page has to call the new entry valid before Enter
  // sends it.
  await current.fill(DEMO_PASSWORD);
  await expect(app.getByText('Password is valid')).toBeVisible();
  await current.press('Enter');

  const next = app.getByTestId('new-password').getByLabel('Password', { exact: true });
  // The password still in use is tried as the new one, which must be refused.
  await next.fill(DEMO_PASSWORD);
  await next.press('Enter');
  await expect(app.getByText('Sorry, you can’t use a previous password')).toBeVisible();
  await next.fill(NEW_PASSWORD);
  await expect(app.getByTestId('new-password').getByText('Password is valid')).toBeVisible();
  // A second's delay leaves time to press back and to cut the network while the change is on its
  // way.
  sandbox.world.switches.delay = 1000;
  await next.press('Enter');
  await pressBack(app); // leads nowhere, so that the customer learns how it ended
  await app.context().setOffline(true);
  await expect(app.getByText('No network.')).toBeVisible();
  // Polled while the phone is offline: the change is stored though its answer can't arrive. Back
  // online, the app must still report the success.
  await expect.poll(() => ada.password).toBe(NEW_PASSWORD);
  await app.context().setOffline(false);
  await expect(app.getByText('Password updated')).toBeVisible();
  sandbox.world.switches.delay = 0;
  await button(app, 'Ok').click();
  await expect(button(app, 'Profile')).toBeVisible(); // the tab from which it began

  await button(app, 'Logout').click();
  // Logging in afresh shows that the new password really counts, beyond the message.
  await app.getByLabel('Email address', { exact: true }).fill(ada.email);
  await app.getByLabel('Password', { exact: true }).fill(NEW_PASSWORD);
  await button(app, 'Log in').click();
  await expect(app.getByText('Log in to manage your account')).toBeHidden();
});

test('name and addresses change once they are stored', async ({ start, sandbox }) => {
  const ada = hasCode(customerOf(sandbox, 'ada'));
  const app = await start({ signedInAs: 'ada' });
  // The profile page needs this answer to open, so its failure is shown in place of the rows.
  sandbox.goWrong('GET account/otp');
  await openSetting(app, 'Profile');
  await expect(app.getByText('Something went wrong')).toBeVisible();
  sandbox.goRight();
  await button(app, 'Try again').click();

  const row = (name: string) => app.getByTestId(`profile-${name}`);
  await row('preferredName').click();
  const name = app.getByTestId('edit-input');
  await expect(name).toHaveValue('');
  await name.fill('Addie');
  // Stays until goRight, so the first Save fails however often the app may repeat the request.
  sandbox.goWrong('PATCH account');
  sandbox.world.switches.delay = 1000;
  await button(app, 'Save').click();
  await pressBack(app); // leads nowhere while the name is being saved
  await expect(app.getByText('Something went wrong')).toBeVisible();
  // The name isn't typed again: after the error the field must still hold it for the second Save.
  sandbox.world.switches.delay = 0;
  sandbox.goRight();
  await button(app, 'Save').click();
  await expect(row('preferredName')).toContainText('Addie');

  await row('preferredName').click();
  await name.fill('Ads');
  // Here no error is awaited. With the answer lost, the row must still come to show the new name.
  sandbox.goWrong('PATCH account', 'lost', { times: 1 });
  await button(app, 'Save').click();
  await expect(row('preferredName')).toContainText('Ads');

  await row('homeAddress').click();
  await app.getByTestId('address-lookup-input').fill('18 wattle');
  const found = app.getByRole('button', { name: '18 Wattle Street' }).last();
  const failure = app.getByText('Something went wrong');
  // The address is found in the list, but fetching its details fails. Typing one more letter must
  // clear the message.
  sandbox.goWrong('GET psma/address');
  await found.click();
  await expect(failure).toBeVisible();
  await app.getByTestId('address-lookup-input').fill('18 wattle s');
  await expect(failure).toBeHidden();
  sandbox.goWrong('PATCH account');
  await found.click();
  await expect(failure).toBeVisible();
  // The same entry is tapped once more, without a new search, and now goes through.
  sandbox.goRight();
  await found.click();
  await expect(row('homeAddress')).toContainText('18 Wattle Street, Ultimo NSW 2007');
  await expect(app.getByTestId('address-lookup-input')).toBeHidden();
  // The row for the home address is stored as the billing address.
  expect(ada.account.billingAddress?.formattedAddress).toBe('18 Wattle Street, Ultimo NSW 2007');

  await row('deliveryAddress').click();
  await app.getByTestId('address-lookup-input').fill('1 Nowhere Lane');
  await button(app, 'Enter address manually').click();
  const done = app.getByTestId('address-done');
  await done.click(); // leads to what is missing, field by field
  await expect(app.getByTestId('address-streetName')).toBeFocused();
  // Street type and state are left out on purpose: the next two taps on done ask for them. In the
  // end the slash of 3/45 appears as a space, and Western Australia as WA.
  for (const [field, text] of Object.entries({
    siteName: 'Acme',
    streetNumber1: '3/45',
    streetName: 'Nowhere',
    localityName: 'Perth',
    postcode: '6000',
  }))
    await app.getByTestId(`address-${field}`).fill(text);
  await done.click();
  await app.getByText('Lane', { exact: true }).click();
  await done.click();
  await app.getByText('Western Australia').click();
  // A refused save must keep the filled form, since done is tapped again without typing anything.
  sandbox.goWrong('PATCH account');
  await done.click();
  await expect(app.getByText('Something went wrong')).toBeVisible();
  sandbox.goRight();
  await done.click();
  await expect(row('deliveryAddress')).toContainText('Acme 3 45 Nowhere Lane, Perth WA 6000');
});

test('two consents withdrawn right after each other are both withdrawn', async ({ start, sandbox }) => {
  const ada = customerOf(sandbox, 'ada');
  // Set before the app starts, so that it reads two consents as given and one as not.
  ada.marketing = { email: { isEnabled: true }, push: { isEnabled: false }, sms: { isEnabled: true } };
  const app = await start({ signedInAs: 'ada' });
  await openSetting(app, 'Marketing Preferences');
  const channel = (name: string) => app.getByRole('switch', { name });
  await channel('Emails').click();
  // Follows the first click without waiting for its result. If this change were sent with the old
  // state of the emails, it would turn them on again.
  await channel('SMS').click();
  await expect(channel('Emails')).toBeHidden(); // until it is in effect
  // Allows 12 seconds instead of the configured 30, so a switch that settles too late fails the
  // journey.
  await expect(channel('Emails')).not.toBeChecked({ timeout: 12_000 });
  await expect(channel('SMS')).not.toBeChecked({ timeout: 12_000 });
  const none = { email: { isEnabled: false }, push: { isEnabled: false }, sms: { isEnabled: false } };
  expect(ada.marketing).toEqual(none);

  sandbox.goWrong('POST account/marketing/subscribe');
  await channel('Push notifications').click();
  await expect(app.getByText('Something went wrong')).toBeVisible();
  // A consent that couldn't be stored must not look given, and the record must be as before.
  await expect(channel('Push notifications')).not.toBeChecked();
  expect(ada.marketing).toEqual(none);
});
