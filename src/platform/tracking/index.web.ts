import { showDialog } from '../browser/dialog';
import { openStore } from '../storage';
import { system } from '../system';
import type { TrackingPermission } from './types';

const answers = openStore('permissions');

export const trackingPermission: TrackingPermission = {
  canAsk: async () => system.isIOS && !answers.get('tracking'),
  async request() {
    const pressed = await showDialog({
      role: 'alertdialog',
      title: 'Allow Tavrin Health to track your activity?',
      buttons: ['Ask App Not to Track', 'Allow'],
      dismissible: false,
    });
    const answer = pressed === 1 ? 'granted' : 'denied';
    answers.set('tracking', answer);
    return answer;
  },
};
