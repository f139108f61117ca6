import * as Sentry from '@sentry/react-native';
import type { ErrorReporter } from './types';

const reporter = {
  start({ address, environment, sampleRate, sessionTrackingInterval }) {
    if (!address) return;
    Sentry.init({
      dsn: address,
      environment,
      sampleRate,
      enableAutoSessionTracking: true,
      sessionTrackingIntervalMillis: sessionTrackingInterval,
      // The client notes each request itself, without the customer's data that stands in some addresses. The iPhone's
      // half of the kit doesn't hear of the function, only of the option, which the kit's types don't know.
      beforeBreadcrumb: (note) => (['xhr', 'fetch', 'http'].includes(note.category ?? '') ? null : note),
      ...{ enableNetworkBreadcrumbs: false },
    });
  },
  breadcrumb: (breadcrumb) => Sentry.addBreadcrumb(breadcrumb),
  captureException: (error) => void Sentry.captureException(error),
  captureMessage: (message) => void Sentry.captureMessage(message),
  setUser: (user) => Sentry.setUser(user && { ...user, email: user.email ?? undefined }),
  setTag: (name, value) => Sentry.setTag(name, value),
} satisfies ErrorReporter;

export const { start, breadcrumb, captureException, captureMessage, setUser, setTag } = reporter;
