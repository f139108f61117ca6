import { Actioner, keyDefs } from '../../base/Actioner';
import { GreenIdFieldGroupEnum, GreenIdVerificationStatusEnum } from '../../base/AppEnums';
import { makeStore } from '../../base/makeStore';
import { untilReset } from '../../base/untilReset';
import { currentClient } from '../../client/currentClient';
import {
  ErrorResponse,
  ErrorResponseMapDefs,
  Failure,
  type GreenId,
  GreenIdFields,
  GreenIdSources,
  type GreenIdStatus,
  type Result,
} from '../../models/SDKModels';
import { AccountContext } from '../account/AccountContext';
import { documentsInTurn } from './documentsInTurn';
import { emptyForms, type FormName, type IdentityForms, namesOf, withNames } from './forms';
import { inputFields } from './inputFields';

const notStarted = {
  status: { verificationId: '', status: GreenIdVerificationStatusEnum.NOT_STARTED, verified: false },
  sources: GreenIdSources.Construct([]),
  ...emptyForms,
};

const groups: Record<FormName, GreenIdFieldGroupEnum> = {
  driversLicence: GreenIdFieldGroupEnum.LICENCE,
  medicareCard: GreenIdFieldGroupEnum.MEDICARE,
  australianPassport: GreenIdFieldGroupEnum.PASSPORT,
  foreignPassport: GreenIdFieldGroupEnum.VISA,
  manualUpload: GreenIdFieldGroupEnum.MANUAL,
};

/** Registrations and saves change what the questions before them still answer. */
const check = untilReset();

const documents = documentsInTurn();

/** What can't be asked fails like a request that went wrong. */
const unavailable = () => Failure(new ErrorResponse(ErrorResponseMapDefs.Defaults[500], 500, ''));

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

    function keepStatus({ verificationId, status, verified }: GreenIdStatus) {
      set({ status: { verificationId, status, verified } });
      if (verified || status === GreenIdVerificationStatusEnum.PENDING) forgetPhoto();
    }

    async function ask<Value>(request: Promise<Result<Value>>, keep: (value: Value) => void) {
      const isCurrent = check.begin();
      const result = await request;
      if (isCurrent() && result.isOk()) keep(result.getSuccess());
      return result;
    }

    /** Questions asked while a change is on its way may be answered from before it, so they don't count either. */
    function change<Value>(request: Promise<Result<Value>>, keep: (value: Value) => void) {
      check.reset();
      return ask(request, (value) => {
        check.reset();
        keep(value);
      });
    }

    async function getStatus(): Promise<Result<GreenIdStatus>> {
      const { email } = AccountContext.getState().account;
      return email ? ask(currentClient().getGreenIdStatus(email), keepStatus) : unavailable();
    }

    const getFields = (sourceId: string) =>
      ask(currentClient().getGreenIdFields(get().status.verificationId, sourceId), ({ fields }) => set({ fields }));

    async function register(): Promise<Result<GreenId>> {
      // After an e-mail's link the held account may lack the address and the date of birth.
      const whole = await AccountContext.getState().getAccount(true);
      if (!whole.isOk()) return whole;
      const account = whole.getSuccess();
      const { email, dob, postalAddress, billingAddress } = account;
      const address = postalAddress.isSet ? postalAddress : billingAddress;
      return change(
        currentClient().registerGreenId({ ...namesOf(account), email: email ?? '', address, dob: dob ?? '' }),
        ({ verificationId, overallVerificationStatus, sources }) =>
          set({ status: { verificationId, status: overallVerificationStatus, verified: false }, sources }),
      );
    }

    async function sendForm(name: FormName, form: IdentityForms[FormName]): Promise<Result<GreenId>> {
      const { verificationId } = get().status;
      const asked = await getFields(form.sourceId);
      if (!asked.isOk()) return asked;
      const fields = asked.getSuccess().fields[groups[name]];
      // Sending nothing would cost the customer one of a few attempts.
      if (!fields.length) return unavailable();
      return change(
        currentClient().saveGreenIdFields({
          verificationId,
          sourceId: form.sourceId,
          inputFields: inputFields(form, groups[name], fields),
        }),
        ({ greenIdNameChangeRequired, status, sources }) => {
          Actioner.trigger(keyDefs.GREENID_NAME_CHANGE_REQUIRED, { action: greenIdNameChangeRequired });
          keepStatus(status);
          set({ sources });
          if (name === 'manualUpload') forgetPhoto();
        },
      );
    }

    function save(name: FormName) {
      const form = get()[name];
      return documents.send(form, () => sendForm(name, form));
    }

    return {
      getStatus,
      getSources: () =>
        ask(currentClient().getGreenIdSources(get().status.verificationId), ({ sources }) => set({ sources })),
      getFields,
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

let known = AccountContext.getState().account;

/** Another account brings other names and another check. */
AccountContext.subscribe(() => {
  const { account } = AccountContext.getState();
  if (account === known) return;
  known = account;
  GreenIdContext.setState(withNames(GreenIdContext.getState(), account));
  void GreenIdContext.getState().getStatus();
});
