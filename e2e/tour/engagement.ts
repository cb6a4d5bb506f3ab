import type { TourWalk } from './types';

export const engagement: TourWalk[] = [
  {
    name: 'engagement, commercial',
    member: 'ruth.okafor',
    stops: [
      { screen: 'My Health', go: (app) => app.tab(app.say('My Health', 'Mi salud')) },
      { screen: 'Interests', go: (app) => app.press(app.say('Add your interests', 'Agrega tus intereses')) },
      {
        screen: 'Wellness components',
        async go(app) {
          await app.systemBack();
          await app.link('/debug');
          await app.press('Wellness components');
        },
      },
    ],
  },
  {
    name: 'engagement, tolva',
    member: 'tanya.brooks',
    stops: [{ screen: 'My Health, Tolva', go: (app) => app.tab(app.say('My Health', 'Mi salud')) }],
  },
  {
    name: 'engagement, not ready',
    member: 'nia.carver',
    flags: { ORGAN_DONOR_REGISTRY: false },
    stops: [{ screen: 'My Health, not ready', go: (app) => app.tab(app.say('My Health', 'Mi salud')) }],
  },
];
