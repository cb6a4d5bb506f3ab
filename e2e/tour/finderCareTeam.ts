import { AppUrl } from '@core/models';

import type { TourWalk } from './types';

export const finderCareTeam: TourWalk[] = [
  {
    name: 'care team, a family',
    member: 'carla.reyes',
    stops: [
      { screen: 'Care team', go: (app) => app.link(AppUrl.CARE_TEAM) },
      { screen: 'Why a primary doctor', go: (app) => app.pressId('myCareTeam.whyPcp') },
      {
        screen: 'Health system',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('careTeamItem.healthSystem');
        },
      },
      {
        screen: 'Edit care team',
        async go(app) {
          await app.pressId('healthSystemsInfo.back');
          await app.pressId('myCareTeam.edit');
        },
      },
    ],
  },
  {
    name: 'care team, an advocate',
    member: 'walter.brandt',
    stops: [
      { screen: 'Care team with an advocate', go: (app) => app.link(AppUrl.CARE_TEAM) },
      { screen: 'Advocate', go: (app) => app.pressId('member.Joan_Ortiz') },
    ],
  },
];
