import type { App } from '../support/App';
import type { TourWalk } from './types';

const firstStep = (app: App) => app.press(app.say(/^Prepare for your follow/, /^Prepárese para su cita/));

export const carePlans: TourWalk[] = [
  {
    name: 'care plans',
    member: 'ruth.okafor',
    stops: [
      {
        screen: 'Start of a care plan',
        async go(app) {
          await app.link('/healthdashboard');
          await app.press(app.say('View your post-discharge plan', 'Ver su plan posterior al alta'));
        },
      },
      { screen: 'Steps of a care plan', go: (app) => app.pressId('engagement.carePlans.start') },
      { screen: 'Step of a care plan', go: firstStep },
      {
        screen: 'Completed care plan',
        async go(app) {
          await app.link('/engagement/carePlans/completed');
          await app.sees(app.say('Great Job!', 'Gran trabajo!'));
        },
      },
      {
        screen: 'Care manager’s article',
        async go(app) {
          await app.link('/engagement/healthNews/careManagerArticle?topicId=care-manager-2');
          await app.sees(app.say('What you can do', 'Lo que puede hacer'));
        },
      },
    ],
  },
];
