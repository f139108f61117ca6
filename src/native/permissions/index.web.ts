import { choiceOf } from '../reports/index.web';
import type { PermissionStatus, Permissions } from './types';

const answers: Record<string, PermissionStatus> = { failure: 'blocked', cancel: 'denied' };
const answer = async () => answers[(await choiceOf('permissions')) ?? ''] ?? 'granted';

const permissions = { checkPermission: answer, requestPermission: answer } satisfies Permissions;

export const { checkPermission, requestPermission } = permissions;
