import type { TourWalk } from './types';

export const renewals: TourWalk[] = [
  {
    name: 'renewals',
    member: 'felix.duarte',
    stops: [{ screen: 'Renewal due', go: (app) => app.menu(app.say('Renewals', 'Renovaciones')) }],
  },
];
