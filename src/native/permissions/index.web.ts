import { type Choice, choiceOf } from '../reports/index.web';
import type { PermissionStatus, Permissions } from './types';

const answers: Record<Choice, PermissionStatus> = {
  success: 'granted',
  slow: 'granted',
  cancel: 'denied',
  failure: 'blocked',
};
const answer = async () => answers[await choiceOf('permissions')];

const permissions: Permissions = {
  // Browsers ask nobody whether apps may follow people, and the start would wait for the answer.
  checkPermission: async (permission) => (permission === 'tracking' ? 'granted' : answer()),
  requestPermission: answer,
};

export const { checkPermission, requestPermission } = permissions;
