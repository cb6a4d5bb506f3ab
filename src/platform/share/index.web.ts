import { showDialog } from '../browser/dialog';
import { copyToClipboard } from '../clipboard';
import { recordCall } from '../recorder';
import { openSystemScreen } from '../windows/systemScreen';
import type { ShareText } from './types';

export const shareText: ShareText = async ({ message, title = 'Share' }) => {
  recordCall('share', 'shareText', message);
  const isCopied = (await openSystemScreen(() => showDialog({ title, message, buttons: ['Copy', 'Close'] }))) === 0;
  if (isCopied) await copyToClipboard(message);
  return isCopied;
};
