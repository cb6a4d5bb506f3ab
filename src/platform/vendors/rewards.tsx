/*
 * Keeps one flag for whether the rewards vendor is initialized and shows the vendor's site in a
 * web view, recording SDK calls and opened paths. A message from the page has to pass an origin
 * check and then a shape check before it reaches the caller as a link request.
 */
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
    // An empty record leaves the flag false: `{}` has no keys, so the call resolves to false.
    isInitialized = Object.keys(tokenRecord).length > 0;
    return isInitialized;
  },
  deinitialize() {
    recordCall('rewards', 'deinitialize');
    isInitialized = false;
  },
};

/** The link of a program that lies outside the rewards site. */
export interface RewardsSsoPayload {
  ssoType: string;
  url: string;
}

interface RewardsViewProps {
  label: string;
  logLevel?: string;
  onSsoRequest: (payload: RewardsSsoPayload) => void;
  path: string;
}

/**
 * Malformed JSON throws in the parser and `null` throws when it is destructured; both give
 * undefined. Fields other than these two are dropped.
 */
function readSsoPayload(message: string): RewardsSsoPayload | undefined {
  try {
    const { ssoType, url }: Record<string, unknown> = JSON.parse(message);
    return typeof ssoType === 'string' && typeof url === 'string' ? { ssoType, url } : undefined;
  } catch {
    return undefined;
  }
}

const originOf = (url: string) => /^https?:\/\/[^/]+/.exec(url)?.[0];

/** Shows the rewards site at a path. */
export function RewardsView({ label, logLevel, onSsoRequest, path }: RewardsViewProps) {
  useEffect(() => recordCall('rewards', 'open', path, logLevel), [path, logLevel]);
  // The slash is added here because the path loses its own leading ones below: '/programs' is
  // joined as 'programs'.
  const site = outsideUrl(`${settings.rewardsUrl}/`);

  return (
    <WebView
      aria-label={label}
      onMessage={({ nativeEvent: { data, url } }) => {
        const payload = originOf(url) === originOf(site) ? readSsoPayload(data) : undefined;
        if (payload) onSsoRequest(payload);
      }}
      source={{ uri: site + path.replace(/^\/+/, '') }}
      testID="rewards.view"
    />
  );
}
