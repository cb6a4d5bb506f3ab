import { showDialog } from '../browser/dialog';
import { recordCall } from '../recorder';
import { outsideUrl } from '../settings';
import { appLinks } from './appLinks';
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

/** The page's address plays the link that launches the app: `/claims` is the app's own, `/?link=…` any other. */
function launchLink(): string | undefined {
  const { pathname, search } = location;
  if (pathname !== '/') return `${appLinks.scheme}:/${pathname}${search}`;
  return new URLSearchParams(search).get('link') ?? undefined;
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
  getInitialUrl: async () => launchLink(),
  onUrl: () => () => {},
};
