/*
 * Sends user ids and events to the sandbox's list of reports; start has nothing to prepare.
 */
import { recorder } from '../reports/index.web';
import type { ProductAnalytics } from './types';

const { setUserId, logEvent } = recorder<ProductAnalytics>('product analytics', ['setUserId', 'logEvent']);
const start: ProductAnalytics['start'] = async () => {};

export { logEvent, setUserId, start };
