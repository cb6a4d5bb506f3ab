import { showDialog } from '../browser/dialog';
import { recordCall } from '../recorder';
import { outsideUrl } from '../settings';
import type { SystemLinks } from './types';

const APPS: Record<string, string> = {
  tel: 'Phone',
  telprompt: 'Phone',
  mailto: 'Mail',
  sms: 'Messages',
  geo: 'Maps',
  maps: 'Maps',
  market: 'App store',
  'itms-apps': 'App store',
};

async function showStandIn(app: string, target: string) {
  void showDialog({ title: app, message: `A phone would now open ${target}`, buttons: ['Close'] });
}

export const systemLinks: SystemLinks = {
  async open(url) {
    recordCall('links', 'open', url);
    const scheme = url.split(':', 1).join().toLowerCase();
    if (scheme === 'http' || scheme === 'https') window.open(outsideUrl(url), '_blank', 'noopener');
    else await showStandIn(APPS[scheme] ?? 'Another app', url);
  },
  canOpen: async (url) => URL.canParse(url),
  openAppSettings: () => showStandIn('Settings', "this app's settings."),
  openBiometricSettings: () => showStandIn('Settings', 'its security settings.'),
  // `/?link=<address>` plays the link that launches the app.
  getInitialUrl: async () => new URLSearchParams(location.search).get('link') ?? undefined,
  onUrl: () => () => {},
};
