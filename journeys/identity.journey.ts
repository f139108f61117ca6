/*
 * Leads one customer, Vera, through the proof of who she is, by documents typed in or by a photo.
 * The fixture opened brings each test to the choice of an ID type; from there choose fills in a
 * document's form and sends it off, or takePhoto goes the way of the upload. The outcome is
 * steered by the number of the document, by faults in the sandbox, or by changing Vera's record
 * there halfway. A changed record shows in the app only after a step that makes it ask, so the
 * order of change and press matters.
 */
import type { Locator, Page } from '@playwright/test';
import type { Customer } from '../sandbox/world/Customer';
import { button, customerOf, expect, holdAnswer, home, pressBack, test } from './journey';

/**
 * Hidden pages may carry the same headings and labels, so these helpers look at what is visible
 * and keep the match unambiguous.
 */
const heading = (app: Page, name: string) => app.getByRole('heading', { name, exact: true }).filter({ visible: true });
const field = (app: Page, name: string) => app.getByLabel(name).filter({ visible: true });
const press = (app: Page, name: string) => button(app, name).click();
const row = (app: Page) => app.getByRole('button', { name: 'Verify your identity' });

/** Both the button and the cross say so. */
const close = (app: Page) => button(app, 'Close').first().click();

/**
 * The focus comes first because it is what makes the page scroll. The whole input has to be in
 * view, ratio 1, before anything is typed. Enter then takes the form to its next step.
 */
async function submit(input: Locator, text: string) {
  await input.focus();
  await expect(input).toBeInViewport({ ratio: 1 });
  await input.fill(text);
  await input.press('Enter');
}

/**
 * Accepts the name that is already there. A test that wants another one has to go through this
 * step by itself.
 */
const confirmName = async (app: Page) => {
  await expect(heading(app, 'Confirm your name')).toBeVisible();
  await press(app, 'Next');
};
const enterBirth = (app: Page) => submit(field(app, 'Date of birth'), '17/05/1990');

/**
 * Sends the document off without waiting for the outcome, so the caller can look for success,
 * refusal or the time in between.
 */
async function verify(app: Page) {
  await expect(heading(app, 'Check your details')).toBeVisible();
  await app.getByRole('checkbox').filter({ visible: true }).click();
  await press(app, 'Verify ID');
}

/** Fills each document's form up to its review, with numbers as they are printed. */
const documents = {
  async "Australian Driver's Licence"(app: Page, number = '123 456 771') {
    await app.getByText('Choose your state or territory').filter({ visible: true }).last().click();
    await app.getByRole('radio', { name: 'VIC' }).click();
    await press(app, 'Next');
    await submit(field(app, 'Licence number'), number);
    await submit(field(app, 'Card number'), 'P2045678');
    await confirmName(app);
    await enterBirth(app);
  },
  // This form asks for the name as the card has it, and so needs neither the confirmation of the
  // name nor the date of birth.
  async 'Australian Medicare Card'(app: Page, number = '2345 67890 1') {
    await app.getByRole('button', { name: 'Blue Medicare Card' }).click();
    await submit(field(app, 'Card number'), number);
    // The digits are read as day, month and year: 310228 would be 31 February 2028, a day that
    // doesn't exist, and the form has to object. 310140 is 31 January 2040 and goes through.
    await submit(field(app, 'Card expiry (DD/MM/YY)'), '310228');
    await expect(app.getByText('Please enter your card expiry')).toBeVisible();
    await submit(field(app, 'Card expiry (DD/MM/YY)'), '310140');
    await submit(field(app, 'Your name on the card'), 'VERA VERIFY');
    await submit(field(app, 'Your reference number'), '1');
  },
  async 'Australian Passport'(app: Page, number = 'PA1234561') {
    await submit(field(app, 'Document number'), number);
    await confirmName(app);
    await enterBirth(app);
  },
  // The country has to be chosen before the number, and the list of countries is read from the
  // sandbox, so this form can fail where the others don't.
  async 'Foreign Passport'(app: Page, number = 'AB-1234561') {
    await app.getByText('Country of issue').filter({ visible: true }).last().click();
    await app.getByRole('radio', { name: 'Ireland' }).click();
    await submit(field(app, 'Document number'), number);
    await confirmName(app);
    await enterBirth(app);
  },
};
const licence = "Australian Driver's Licence";

/**
 * The document's name serves twice, as the label of the button and as the key of the form. Without
 * a number, undefined is passed on and the form's default applies.
 */
async function choose(app: Page, document: keyof typeof documents, number?: string) {
  await press(app, document);
  await documents[document](app, number);
  await verify(app);
}

/** Vera has confirmed her e-mail address; next she has to prove who she is. */
const opened = test.extend<{ vera: Page }>({
  vera: async ({ start, sandbox }, use) => {
    // Changed before the app starts, so that it finds the address confirmed when it first reads
    // the account.
    customerOf(sandbox, 'vera').account.account.isEmailVerified = true;
    const app = await start({ signedInAs: 'vera' });
    await row(app).click();
    await press(app, 'Continue');
    await expect(heading(app, 'Choose your ID type')).toBeVisible();
    await use(app);
  },
});

opened('a licence leads from the checklist to a ticked row, after a mismatch too', async ({ vera: app }) => {
  // The number decides the outcome: this one ends in a mismatch, 12345678 locks the customer out,
  // and 12345671 passes.
  await choose(app, licence, '12345677');
  await expect(app.getByText('Correct spelling of your first and last names')).toBeVisible();
  await press(app, 'Try again');
  await expect(button(app, 'Chat to us')).toBeVisible();

  // The second round goes step by step and not through choose, because the form keeps what was
  // entered. State, card number and date of birth are passed with Next, and only the licence
  // number and the first name change.
  await press(app, licence);
  await press(app, 'Next');
  await expect(field(app, 'Licence number')).toHaveValue('12345677');
  await submit(field(app, 'Licence number'), '12345671');
  await press(app, 'Next');
  await submit(field(app, 'First name'), 'Veronica');
  await expect(app.getByText('First name updated')).toBeVisible();
  await press(app, 'Next');
  await press(app, 'Next');
  await verify(app);
  await expect(heading(app, 'Your identity is verified')).toBeVisible();
  await press(app, 'Go to your account');
  await expect(app.getByText('Identity verified')).toBeVisible();
  // The corrected name has reached the account too, and not just the check.
  await expect(app.getByText('Hey Veronica,')).toBeVisible();
});

opened('whoever is locked out learns it at once the next time', async ({ vera: app }) => {
  await choose(app, licence, '12345678');
  await expect(app.getByText('you have exceeded attempts')).toBeVisible();
  await close(app);
  // No document is entered this time: opening the row has to be enough to learn of the lock.
  await row(app).click();
  await expect(app.getByText('you have exceeded attempts')).toBeVisible();
});

opened('a document whose answer gets lost counts all the same', async ({ vera: app, sandbox }) => {
  // The sandbox takes the document, but the app hears nothing of it and has to find out that it
  // has counted.
  sandbox.goWrong('PUT greenid/fields', 'lost', { times: 1 });
  await choose(app, 'Australian Passport');
  await expect(heading(app, 'Your identity is verified')).toBeVisible();
  // Leaves by the way back and not by a button, which must lead to the ticked row as well.
  await pressBack(app);
  await expect(app.getByText('Identity verified')).toBeVisible();
});

opened('a connection that breaks off meanwhile is told of once it is back', async ({ vera: app, sandbox }) => {
  await press(app, 'Australian Passport');
  await documents['Australian Passport'](app);
  // Set after the form has been filled in, so that the refusal meets the check itself and not an
  // earlier reading of the fields.
  sandbox.goWrong('GET greenid/fields', 'refused', { times: 1 });
  const answer = await holdAnswer(app, 'greenid/fields?*');
  await verify(app);
  await expect(heading(app, 'Verifying your ID...')).toBeVisible();
  await app.context().setOffline(true);
  await expect(heading(app, 'No network.')).toBeVisible();
  // Listening has to start before the answer is let go. It is then awaited, so that the failure
  // has arrived before the connection returns.
  const failure = app.waitForResponse(/greenid\/fields/);
  answer();
  await failure;
  await app.context().setOffline(false);
  await expect(heading(app, 'An error has occurred')).toBeVisible();
});

opened('a refusal may mean that an earlier document has counted', async ({ vera: app, sandbox }) => {
  // The app still believes that the check is open and sends the document. After the refusal it has
  // to look at the status again to see that Vera is verified.
  customerOf(sandbox, 'vera').identity!.status = 'VERIFIED';
  await choose(app, 'Australian Passport');
  await expect(heading(app, 'Your identity is verified')).toBeVisible();
});

opened('without countries there is no foreign passport, until they are there again', async ({ vera: app, sandbox }) => {
  sandbox.goWrong('GET greenid/fields', 'refused', { times: 1 });
  await press(app, 'Foreign Passport');
  await expect(heading(app, 'An error has occurred')).toBeVisible();
  await close(app);
  // Opening the row again reads the countries anew, and leads to the choice without another
  // Continue.
  await row(app).click();
  await choose(app, 'Foreign Passport');
  await expect(heading(app, 'Your identity is verified')).toBeVisible();
});

/**
 * Uses up the attempts in the record, then goes back and on again so that the app reads the new
 * number and offers the upload. It stops with the box ticked and nothing sent, so the caller can
 * still change something before the photo goes out.
 */
async function takePhoto(app: Page, vera: Customer) {
  vera.identity!.attempts.passportdvs = 0;
  await press(app, 'Back');
  await press(app, 'Continue');
  await expect(app.getByText('no attempts remaining')).toBeVisible();
  await press(app, 'Upload ID');
  await app.getByRole('radio', { name: 'Australian Passport' }).click();
  await press(app, 'Photograph your ID');
  // The file dialog has to be awaited before the press that opens it, or the event would be
  // missed.
  const chooser = app.waitForEvent('filechooser');
  await press(app, 'Take Photo');
  await (await chooser).setFiles('docs/preview.png');
  await app.getByRole('checkbox').filter({ visible: true }).click();
}

async function uploadPhoto(app: Page, vera: Customer) {
  await takePhoto(app, vera);
  await press(app, 'Upload your ID');
  await expect(heading(app, 'Your ID has been uploaded')).toBeVisible();
  await close(app);
}

opened('a photo whose answer gets lost has arrived all the same', async ({ vera: app, sandbox }) => {
  // The photo travels by the same request as a typed document, so the same fault applies to it.
  sandbox.goWrong('PUT greenid/fields', 'lost', { times: 1 });
  await uploadPhoto(app, customerOf(sandbox, 'vera'));
});

opened('a photo that comes too late for the check is not called uploaded', async ({ vera: app, sandbox }) => {
  const vera = customerOf(sandbox, 'vera');
  await takePhoto(app, vera);
  // Falls between taking the photo and sending it, so the upload meets a check that is already
  // closed.
  vera.identity!.status = 'VERIFIED_ADMIN';
  await press(app, 'Upload your ID');
  await expect(heading(app, 'Your identity is verified')).toBeVisible();
});

opened('a photo is looked at by staff, who may refuse it', async ({ vera: app, sandbox }) => {
  const vera = customerOf(sandbox, 'vera');
  await uploadPhoto(app, vera);
  await row(app).click();
  await expect(heading(app, 'Your ID is being reviewed')).toBeVisible();
  await close(app);
  // The open app isn't told of the decision. It shows when the row is pressed the next time.
  vera.identity!.status = 'REJECTED';
  await row(app).click();
  await expect(heading(app, 'Your identity check was rejected')).toBeVisible();
  await close(app);
  await expect(home(app)).toBeVisible();
});

test.describe('above the keyboard of a small phone', () => {
  // So little height is left that a field may lie out of view, which makes the look at the
  // viewport in submit the real trial here.
  test.use({ viewport: { width: 320, height: 310 } });

  // The tests come from the keys, so a document added above is tried on the small screen as well.
  // Object.keys returns plain strings, hence the cast.
  for (const document of Object.keys(documents) as (keyof typeof documents)[]) {
    opened(document, async ({ vera: app }) => {
      await choose(app, document);
      await expect(heading(app, 'Your identity is verified')).toBeVisible();
    });
  }
});
