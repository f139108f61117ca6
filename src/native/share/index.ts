import { Share as Sheet } from 'react-native';
import type { Share } from './types';

const isShared = ({ action }: { action: string }) => action === Sheet.sharedAction;

const share = {
  shareText: async (message) => isShared(await Sheet.share({ message })),
  shareFile: async (path) => isShared(await Sheet.share({ url: path })),
} satisfies Share;

export const { shareText, shareFile } = share;
