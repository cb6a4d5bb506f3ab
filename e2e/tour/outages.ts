import { MEMBER_SCREENS } from '../support/memberScreens';
import type { TourWalk } from './types';

/** Only for the outage. Each stop is a link, so that it is reached whatever the one before shows. */
export const outages: TourWalk[] = ['maria.alvarez', 'ruth.okafor', 'tanya.brooks'].map((member) => ({
  name: `outage for ${member}`,
  member,
  stops: MEMBER_SCREENS.map((path) => ({ screen: path, go: (app) => app.menu().then(() => app.link(path)) })),
}));
