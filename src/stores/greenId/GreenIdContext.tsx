/*
 * Keeps one customer's identity check: its status, the attempts left per kind of document, and the
 * forms being filled in. register opens a check with the whole account; a save then asks which
 * fields the service wants, fills them from the form and sends them. Two module-level helpers
 * guard this: check drops replies that a write or a reset has made stale, and documents lets one
 * document through at a time. The subscription at the end ties the store to the account, so a new
 * account brings its names and a fresh status.
 */
import { Actioner, keyDefs } from '../../base/Actioner';
import { GreenIdFieldGroupEnum, GreenIdVerificationStatusEnum } from '../../base/AppEnums';
import { makeStore } from '../../base/makeStore';
import type { Client } from '../../client/Client';
import { currentClient } from '../../client/currentClient';
import {
  ErrorResponse,
  ErrorResponseMapDefs,
  Failure,
  type GreenId,
  GreenIdFields,
  GreenIdSources,
  type GreenIdStatus,
  OwnStatus,
  type Result,
} from '../../models/SDKModels';
import { AccountContext } from '../account/AccountContext';
import { repliesUntilReset } from '../repliesUntilReset';
import { untilAppReset } from '../untilAppReset';
import { documentsInTurn } from './documentsInTurn';
import { emptyForms, type FormName, type IdentityForms, withNames } from './forms';
import { inputFields } from './inputFields';

/**
 * What belongs to one customer, used both as the initial state and by resetState. The requested
 * fields are not part of it, so they outlive a reset.
 */
const notStarted = {
  status: { verificationId: '', status: GreenIdVerificationStatusEnum.NOT_STARTED, verified: false },
  sources: GreenIdSources.Construct([]),
  ...emptyForms,
};

/**
 * The group is the key for a form in three places: the fields asked for, the mapping of form
 * values to them, and the attempts left in sources.
 */
const groups: Record<FormName, GreenIdFieldGroupEnum> = {
  driversLicence: GreenIdFieldGroupEnum.LICENCE,
  medicareCard: GreenIdFieldGroupEnum.MEDICARE,
  australianPassport: GreenIdFieldGroupEnum.PASSPORT,
  foreignPassport: GreenIdFieldGroupEnum.VISA,
  manualUpload: GreenIdFieldGroupEnum.MANUAL,
};

/** Writes make earlier reads stale. */
const check = repliesUntilReset();

/**
 * One queue for the five forms together, so a Medicare card also waits for a passport that is
 * still pending.
 */
const documents = documentsInTurn();

/** For requests that can’t be made: nothing was sent. */
const unavailable = () => Failure(new ErrorResponse(ErrorResponseMapDefs.Defaults[500], OwnStatus.NOT_SENT, ''));

const store = makeStore({
  name: 'GreenIdContext',
  property: 'greenIdContext',
  initial: {
    ...notStarted,
    /** What the back end last asked for; the same for every customer. */
    fields: GreenIdFields.Construct([]),
  },
  operations(set, get) {
    /** Once staff have the photo, or need none, the phone keeps none either. */
    const forgetPhoto = () => set({ manualUpload: { ...get().manualUpload, uri: '', fileName: '', data: '' } });

    // Takes just these three values from the reply. PENDING drops the photo as verified does, even
    // if another document's save or a plain status read brought the news.
    function keepStatus({ verificationId, status, verified }: GreenIdStatus) {
      set({ status: { verificationId, status, verified } });
      if (verified || status === GreenIdVerificationStatusEnum.PENDING) forgetPhoto();
    }

    /** Reads sent during a write may be stale, so they are dropped too. */
    function change<Value>(request: Promise<Result<Value>>, keep: (value: Value) => void) {
      // Drops reads sent before the write. It has to come before load, or the write's own reply
      // would be dropped with them.
      check.reset();
      return check.load(request, (value) => {
        // Runs when the write has succeeded and drops the reads that were sent while it was
        // pending.
        check.reset();
        keep(value);
      });
    }

    async function getStatus(): Promise<Result<GreenIdStatus>> {
      const { email } = AccountContext.getState().account;
      return email ? check.load(currentClient().getGreenIdStatus(email), keepStatus) : unavailable();
    }

    const readFields = (client: Client, sourceId: string) =>
      check.load(client.getGreenIdFields(get().status.verificationId, sourceId), ({ fields }) => set({ fields }));

    const readSources = (client: Client) =>
      check.load(client.getGreenIdSources(get().status.verificationId), ({ sources }) => set({ sources }));

    async function register(): Promise<Result<GreenId>> {
      const client = currentClient();
      // Begun before the account is loaded; begun after the wait, it would take the next customer
      // for the same one.
      const isSame = untilAppReset.begin();
      // After an e-mail's link the held account may lack the address and the date of birth.
      const whole = await AccountContext.getState().getAccount(true);
      // The customer may have left while the account was loading. Going on would send a
      // registration from a session that is over.
      if (!isSame()) return unavailable();
      if (!whole.isOk()) return whole;
      const account = whole.getSuccess();
      const { email, dob, postalAddress, billingAddress } = account;
      // The billing address stands in when no postal address is set.
      const address = postalAddress.isSet ? postalAddress : billingAddress;
      return change(
        client.registerGreenId({ ...account.names, email: email ?? '', address, dob: dob ?? '' }),
        ({ verificationId, overallVerificationStatus, sources }) =>
          set({ status: { verificationId, status: overallVerificationStatus, verified: false }, sources }),
      );
    }

    async function sendForm(client: Client, name: FormName, form: IdentityForms[FormName]): Promise<Result<GreenId>> {
      // Held across the read below, so the document is saved under the same check that its fields
      // were asked for, even if the state changes meanwhile.
      const { verificationId } = get().status;
      const asked = await readFields(client, form.sourceId);
      // Only the read was refused. The document wasn't sent.
      if (!asked.isOk()) return asked.getFailure().statusCode === 400 ? unavailable() : asked;
      const fields = asked.getSuccess().fields[groups[name]];
      // Sending nothing would cost the customer one of a few attempts.
      if (!fields.length) return unavailable();
      return change(
        client.saveGreenIdFields({
          verificationId,
          sourceId: form.sourceId,
          inputFields: inputFields(form, groups[name], fields),
        }),
        ({ greenIdNameChangeRequired, status, sources }) => {
          Actioner.trigger(keyDefs.GREENID_NAME_CHANGE_REQUIRED, { action: greenIdNameChangeRequired });
          keepStatus(status);
          set({ sources });
          // A photo that was accepted is dropped here even if the status is neither verified nor
          // PENDING. After a failed save this doesn't run, so the customer can send the same photo
          // again.
          if (name === 'manualUpload') forgetPhoto();
        },
      );
    }

    // Client and form are taken at the call, not when the document's turn comes. Edits made while
    // it waits in the queue don't change what is sent.
    function save(name: FormName) {
      const client = currentClient();
      const form = get()[name];
      return documents.send(form, {
        send: () => sendForm(client, name, form),
        // Refreshes sources in the state, which attempts reads afterwards. If 3 attempts were left
        // before a lost response and the reading says 2, the document was counted.
        ask: () => readSources(client),
        attempts: () => get().sources[groups[name]].attemptsRemaining,
      });
    }

    return {
      getStatus,
      getSources: () => readSources(currentClient()),
      getFields: (sourceId: string) => readFields(currentClient(), sourceId),
      register,
      setDriversLicence: (driversLicence: IdentityForms['driversLicence']) => set({ driversLicence }),
      saveDriversLicence: () => save('driversLicence'),
      setMedicareCard: (medicareCard: IdentityForms['medicareCard']) => set({ medicareCard }),
      saveMedicareCard: () => save('medicareCard'),
      setAustralianPassport: (australianPassport: IdentityForms['australianPassport']) => set({ australianPassport }),
      saveAustralianPassport: () => save('australianPassport'),
      setForeignPassport: (foreignPassport: IdentityForms['foreignPassport']) => set({ foreignPassport }),
      saveForeignPassport: () => save('foreignPassport'),
      setManualUpload: (manualUpload: IdentityForms['manualUpload']) => set({ manualUpload }),
      saveManualUpload: () => save('manualUpload'),

      // Late replies are dropped and the queue is emptied, so the next customer's save can't join
      // a request of the last one.
      resetState() {
        check.reset();
        documents.reset();
        set(notStarted);
      },
    };
  },
});

export const GreenIdContext = store.context;
export const GreenIdContextProvider = store.Provider;
export const withGreenIdContextProvider = store.withProvider;
export const withGreenIdContextConsumer = store.withConsumer;
export const useGreenIdContext = store.useValue;

/**
 * The account last handled, compared by identity. Without it, a change in AccountContext that
 * leaves the account alone would ask for the status again.
 */
let known = AccountContext.getState().account;

/** Another account brings other names and another check. */
AccountContext.subscribe(() => {
  const { account } = AccountContext.getState();
  if (account === known) return;
  known = account;
  GreenIdContext.setState(withNames(GreenIdContext.getState(), account.names));
  // Not waited for. getStatus takes the e-mail from the new account; without one it sends nothing.
  void GreenIdContext.getState().getStatus();
});
