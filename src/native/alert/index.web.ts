import type { Alerts } from './types';

export const showAlert: Alerts['showAlert'] = (title, message) =>
  globalThis.alert?.([title, message].filter(Boolean).join('\n\n'));
