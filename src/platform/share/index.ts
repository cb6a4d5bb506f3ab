import { Share } from 'react-native';

import type { ShareText } from './types';

export const shareText: ShareText = async (content) => (await Share.share(content)).action === Share.sharedAction;
