/*
 * Opens the system's share sheet and waits about a second at most, even while the sheet stays
 * open.
 */
import { Share as Sheet } from 'react-native';
import { soon } from '../soon';
import type { Share } from './types';

export const shareText: Share['shareText'] = async (message, title) =>
  void (await soon(Sheet.share({ message, title }, { subject: title, dialogTitle: title })));
