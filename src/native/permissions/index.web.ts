import { type Choice, choiceOf } from '../reports/index.web';
import type { PermissionStatus, Permissions } from './types';

const answers: Record<Choice, PermissionStatus> = {
  success: 'granted',
  slow: 'granted',
  cancel: 'denied',
  failure: 'blocked',
};
const answer = async () => answers[await choiceOf('permissions')];

const permissions: Permissions = { checkPermission: answer, requestPermission: answer };

export const { checkPermission, requestPermission } = permissions;
