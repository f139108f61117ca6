/*
 * Follows the customer through the app's forms and reports starts, steps and field errors to
 * analytics. While the provider is mounted, each navigation goes through followNavigation, which
 * looks the route up in FormDefs and logs a start, a step or nothing. The store remembers the
 * current form, so that nameless pages and field errors can be put down to it. It also keeps the
 * start time, which timeToComplete reads and restoreFormStart brings back from storage.
 */
import { useEffect } from 'react';
import { Actioner, type ActionRecord, keyDefs } from '../../base/Actioner';
import { AppConfig, isTestBuild } from '../../base/AppConfig';
import { makeStore } from '../../base/makeStore';
import { NavigationService } from '../../base/NavigationService';
import { LocalStorageKeys, localStorageService as storage } from '../../client/localStorageService';
import * as appAnalytics from '../../native/appAnalytics';
import { BuyContext } from '../buy/BuyContext';
import { useServiceContext } from '../service/ServiceContext';
import { BuyPageNameMapping, FormDefs, type FormName, FormsNamesEnum } from './forms';

const isOn = !isTestBuild || AppConfig.debug.enableIntegrationModulesLogs;

const store = makeStore({
  name: 'AnalyticsContext',
  property: 'buyContext',
  initial: {
    /** The form that the customer is in. */
    currentForm: undefined as FormName | undefined,
    /** The page on which the form's last step was logged. */
    stepPage: undefined as string | undefined,
    /** Milliseconds since 1970. */
    formStartTime: Date.now(),
  },
  operations(set) {
    return {
      // Writes one clock reading to both the store and local storage, so a later run measures from
      // the same moment. The storage write isn't awaited.
      logFormStart(form: FormName) {
        if (!isOn) return;
        const formStartTime = Date.now();
        set({ formStartTime, currentForm: form });
        void storage.set(LocalStorageKeys.analyticsFormStart, { date: formStartTime, form_name: form });
        appAnalytics.logEvent('form_start', { form_name: form });
      },
      logFormStep(form: FormName | undefined, step: string, extra: object = {}) {
        if (!isOn) return;
        // An undefined form clears the current one. The active route is kept so that
        // followNavigation can tell a page that has already logged its step.
        set({ currentForm: form, stepPage: NavigationService.getActiveRoute()?.routeName });
        appAnalytics.logEvent('form_step', { form_name: form, step_name: step, ...extra });
      },
    };
  },
  useLife() {
    useEffect(() => {
      void restoreFormStart();
      // Both handles are kept for the clean-up; without it a second mount would report everything
      // twice.
      const handles = [
        Actioner.addListener(keyDefs.NAVIGATE, followNavigation),
        Actioner.addListener(keyDefs.FORM_FIELD_VALIDATE_ERROR, reportFieldError),
      ];
      return () => {
        for (const handle of handles) handle.remove();
      };
    }, []);

    const account_status = useServiceContext((service) => service.planState);
    useEffect(() => {
      if (account_status) Actioner.trigger(keyDefs.SERVICE_STATUS, { account_status });
    }, [account_status]);
  },
});

export const AnalyticsContext = store.context;
export const AnalyticsContextProvider = store.Provider;
export const withAnalyticsContextProvider = store.withProvider;
export const withAnalyticsContextConsumer = store.withConsumer;
export const useAnalyticsContext = store.useValue;

/** A form may be finished in a later run than it was started in. */
async function restoreFormStart() {
  // Noted before the await. If a form starts while storage is being read, the times differ and the
  // old date is dropped: with 1000 here and 5000 afterwards, 5000 stays.
  const started = AnalyticsContext.getState().formStartTime;
  const stored = await storage.get<{ date?: number }>(LocalStorageKeys.analyticsFormStart);
  const isUntouched = AnalyticsContext.getState().formStartTime === started;
  if (isUntouched && stored?.date) AnalyticsContext.setState({ formStartTime: stored.date });
}

function followNavigation({ routeName }: ActionRecord) {
  const { logFormStart, logFormStep, currentForm, stepPage } = AnalyticsContext.getState();
  const form = FormDefs.find(({ routes }) => routes.includes(routeName));
  if (form?.name === FormsNamesEnum.APP_BUY) {
    const step = BuyPageNameMapping[routeName];
    const plan_name = BuyContext.getState().plan.name;
    if (step && plan_name) logFormStep(form.name, step, { plan_name });
    return;
  }
  if (!form && stepPage === routeName) return; // a page that logs its own step has done so by now
  if (!form) return AnalyticsContext.setState({ currentForm: undefined });
  if (form.name && form.startRoute === routeName) logFormStart(form.name);
  // A nameless entry falls back to the current form: SimCardScanPage after ActivatePlanTypePage
  // counts as a step of 'app_previous_provider_porting'.
  logFormStep(form.name ?? currentForm, routeName);
}

function reportFieldError({ form_field, error_message }: ActionRecord) {
  Actioner.trigger(keyDefs.FORM_ERROR, {
    form_name: AnalyticsContext.getState().currentForm,
    form_page: NavigationService.getActiveRoute()?.routeName,
    error_message,
    form_field,
  });
}
