import type { TourWalk } from './types';

/** Only for the faults: what loads at sign-in, home included, has done so before another walk's first stop. */
export const signIns: TourWalk[] = ['maria.alvarez', 'ruth.okafor', 'tanya.brooks'].map((member) => ({
  name: `sign-in as ${member}`,
  stops: [
    {
      screen: 'Home',
      async go(app) {
        await app.logInAs(member);
        await app.byId('app.tab.MENU_TAB').waitFor();
      },
    },
  ],
}));
