/*
 * Two walks through the frame around the screens: menu, maintenance notice, sign-out, dual
 * coverage banner and pages opened by link. The flags of a walk switch on the states that its
 * stops look for.
 */
import type { TourWalk } from './types';

export const shell: TourWalk[] = [
  {
    name: 'shell commercial',
    member: 'maria.alvarez',
    flags: { MAINTENANCE: true, PROFILE_SCREEN_MAINTENANCE: true },
    stops: [
      { screen: 'More menu', go: (app) => app.menu() },
      {
        screen: 'Maintenance',
        go: async (app) => {
          // The menu is still open from the stop before. The maintenance flags make this item lead
          // to the notice instead of the profile.
          await app.pressId('app.menuItem.profile');
          await app.byId('app.maintenance').waitFor();
        },
      },
      {
        screen: 'Sign out',
        go: async (app) => {
          // The menu has to be opened again, as the profile item led away from it. The walk ends
          // at the question and does not confirm it, so the member stays signed in.
          await app.menu();
          await app.pressId('app.signOut');
          await app.sees(app.say('Sign Out?', '¿Cerrar sesión?'));
        },
      },
    ],
  },
  {
    name: 'shell Tolva',
    member: 'tanya.brooks',
    flags: { FULLY_INTEGRATED_DUAL_EXPERIENCE_BANNER: true },
    stops: [
      { screen: 'Dual coverage', go: (app) => app.byId('fullyIntegratedDualExperienceAlert').waitFor() },
      { screen: 'More menu', go: (app) => app.menu() },
      { screen: 'Portal page', go: (app) => app.pressId('app.menuItem.contactUsOverview') },
      { screen: 'COVID resources', go: (app) => app.link('/covid') },
      // The pharmacy call opens above it, and what fails there shows there.
      { screen: 'My Health', go: (app) => app.link('/healthdashboard') },
      { screen: 'Pharmacy call', go: (app) => app.link('/short/sl') },
    ],
  },
];
