import { Share as Sheet } from 'react-native';
import type { Share } from './types';

export const shareText: Share['shareText'] = async (message, title) =>
  (await Sheet.share({ message, title }, { subject: title, dialogTitle: title })).action === Sheet.sharedAction;
