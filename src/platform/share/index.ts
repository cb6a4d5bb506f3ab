import { Share } from 'react-native';

import { openSystemScreen } from '../windows/systemScreen';
import type { ShareText } from './types';

export const shareText: ShareText = async (content) =>
  (await openSystemScreen(() => Share.share(content))).action === Share.sharedAction;
