import { useEffect } from 'react';

import { recordCall } from '../recorder';
import { outsideUrl, settings } from '../settings';
import { WebView } from '../webview';

let isInitialized = false;

/** The local stand-in for the rewards vendor's SDK. It keeps nothing of the member's token. */
export const RewardsSdk = {
  get isInitialized() {
    return isInitialized;
  },
  async initialize(tokenRecord: object): Promise<boolean> {
    recordCall('rewards', 'initialize', Object.keys(tokenRecord));
    isInitialized = Object.keys(tokenRecord).length > 0;
    return isInitialized;
  },
  deinitialize() {
    recordCall('rewards', 'deinitialize');
    isInitialized = false;
  },
};

/** Shows the rewards site at a path. */
export function RewardsView({ path, logLevel }: { path: string; logLevel?: string }) {
  useEffect(() => recordCall('rewards', 'open', path, logLevel), [path, logLevel]);
  const uri = outsideUrl(`${settings.rewardsUrl}/${path.replace(/^\/+/, '')}`);
  return <WebView source={{ uri }} testID="rewards.view" />;
}
