/*
 * Four walks through rewards, for members whose rewards take different forms: dollars, milestones,
 * points with badges, and those of Tolva. Most stops are put together from the small steps in
 * `steps.ts`, which take the app only when they run. Each walk begins with the same `dashboard`
 * step.
 */
import { press, sees, type Step, steps } from './steps';
import type { TourWalk } from './types';

/**
 * Adds a wait for a text to a step, for screens that open before their data is there. The two run
 * in order, so if `go` fails the text is not looked for.
 */
const seen = (go: Step, english: string, spanish: string) => steps(go, sees(english, spanish));

/**
 * Built once and shared by all four walks. That works because it keeps no state and is given the
 * app anew at each run.
 */
const dashboard = seen(
  (app) => app.link('/healthdashboard'),
  'Your rewards and achievements in one place',
  'Sus recompensas y logros en un solo lugar',
);

export const rewards: TourWalk[] = [
  {
    name: 'rewards, dollars',
    member: 'walter.brandt',
    stops: [
      { screen: 'Smart rewards', go: dashboard },
      {
        screen: 'Earn dollars',
        go: seen(
          press('EARN REWARDS DOLLARS', 'Gane dólares en recompensas'),
          'Your Key Activity',
          'Tu actividad clave',
        ),
      },
      { screen: 'Ways to earn, open', go: press('Work with a coach', 'Reciba orientación personal') },
      { screen: 'Rewarded activities', go: press('View Activity', 'Ver actividad') },
      {
        screen: 'Cash incentives',
        async go(app) {
          // The activities opened in the stop before cover the button, so they are left first.
          await app.back();
          await app.press(app.say('Cash Incentives', 'Incentivos en efectivo'));
        },
      },
    ],
  },
  {
    name: 'rewards, milestones',
    member: 'frank.dillard',
    stops: [
      { screen: 'Rewards with milestones', go: dashboard },
      { screen: 'Milestones', go: (app) => app.link('/engagement/collectRewardsPoints') },
      {
        screen: 'Points of a milestone',
        go: press('View Activity: Milestone 1: $10 gift card', 'Ver actividad: Hito 1: $10 en tarjeta de regalo'),
      },
      {
        screen: 'How to earn points',
        async go(app) {
          // Returns from the points of one milestone to the list of milestones, where the button
          // is.
          await app.back();
          await app.press(app.say('How to Earn Points', 'Cómo Ganar Puntos'));
        },
      },
    ],
  },
  {
    name: 'rewards, points and badges',
    member: 'ruth.okafor',
    stops: [
      { screen: 'Rewards', go: dashboard },
      {
        screen: 'My rewards',
        go: seen(press('My Rewards', 'Mis recompensas'), 'Your Key Activity', 'Tu actividad clave'),
      },
      { screen: 'Badges', go: (app) => app.link('/engagement/badges') },
      { screen: 'About badges', go: (app) => app.pressId('engagement.badges.STEP_UP') },
    ],
  },
  {
    name: 'rewards, Tolva',
    member: 'tanya.brooks',
    stops: [
      { screen: 'Rewards, Tolva', go: dashboard },
      { screen: 'All milestones done', go: (app) => app.link('/engagement/collectRewardsPoints') },
      { screen: 'Earn dollars, Tolva', go: (app) => app.link('/engagement/earnRewardsDollars') },
    ],
  },
];
