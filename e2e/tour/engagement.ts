import type { TourWalk } from './types';

export const engagement: TourWalk[] = [
  {
    name: 'engagement, commercial',
    member: 'ruth.okafor',
    stops: [{ screen: 'My Health', go: (app) => app.link('/healthdashboard') }],
  },
  {
    name: 'engagement, tolva',
    member: 'tanya.brooks',
    stops: [{ screen: 'My Health, Tolva', go: (app) => app.link('/healthdashboard') }],
  },
];
