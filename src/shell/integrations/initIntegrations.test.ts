/*
 * Checks the start sequence: a failing integration is reported while the rest go on, and a silent
 * remote configuration delays the start only for a limited time. Crash reporting starts for real
 * in the first test, so its records show what was raised as ERROR.
 */
import { Actioner, keyDefs } from '../../base/Actioner';
import { recordError } from '../../native/crashReports';
import * as remoteConfig from '../../native/remoteConfig';
import { AppAnalyticsIntegration } from './AppAnalyticsIntegration';
import { initIntegrations } from './initIntegrations';
import { PerformanceTraceIntegration } from './PerformanceTraceIntegration';
import { ProductAnalyticsIntegration } from './ProductAnalyticsIntegration';

jest.mock('../../native/crashReports', () => ({ recordError: jest.fn() }));

test('an integration that throws leaves a crash record and holds up neither the others nor the app', async () => {
  const order: string[] = [];
  jest.spyOn(AppAnalyticsIntegration, 'start').mockImplementation(() => void order.push('first'));
  jest.spyOn(PerformanceTraceIntegration, 'start').mockImplementation(() => void order.push('last'));
  // This one comes after crash reporting in the list, so the listener that records the failure is
  // already in place.
  jest.spyOn(ProductAnalyticsIntegration, 'start').mockImplementation(() => {
    throw new Error('out of order');
  });
  Actioner.addListener(keyDefs.APP_STARTED, () => order.push('started'));
  await initIntegrations();
  expect(order).toEqual(['first', 'last', 'started']);
  expect(recordError).toHaveBeenCalledTimes(1);
  expect(recordError).toHaveBeenCalledWith(new Error('Mobile App Error'), 'out of order');

  // Name, message and response status are joined by commas into one text.
  Actioner.trigger(keyDefs.ERROR, { name: 'Content service', message: 'Not found', response: { status: 404 } });
  expect(recordError).toHaveBeenLastCalledWith(expect.any(Error), 'Content service, Not found, 404');
});

test('a remote configuration that never answers holds the integrations up for five seconds', async () => {
  jest.useFakeTimers();
  jest.spyOn(remoteConfig, 'fetch').mockReturnValue(new Promise(() => {}));
  const started = jest.fn();
  Actioner.addListener(keyDefs.APP_STARTED, started);
  void initIntegrations();
  // 4900 ms stays just under the limit of 5000; the further 200 ms go past it.
  await jest.advanceTimersByTimeAsync(4900);
  expect(started).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(started).toHaveBeenCalledTimes(1);
});
