/*
 * Takes members through the start of a search for care: choosing whom it is for, the plan and the
 * place, and what is shown to those who have nothing to search in. The first walk goes through the
 * header's choices one after another, closing each drawer before the next is opened. The last
 * three have a single stop, since the same link leads each of those members to a different screen.
 */
import { AppUrl } from '@core/models';

import type { App } from '../support/App';
import type { TourWalk } from './types';

/**
 * Goes by the label and not by an id, so it serves whichever drawer is open, in either language.
 */
const close = (app: App) => app.press(app.say('Close', 'Cerrar'));

/**
 * The exception below starts with "Places:", the name of a stop. If that stop is renamed, the
 * pattern has to follow or it no longer matches.
 */
export const finderLanding: TourWalk[] = [
  {
    name: 'find care, landing',
    member: 'maria.alvarez',
    exceptions: [
      {
        finding: /^Places: button "Clear": nobody says/,
        reason: 'An emptied field is followed by the places that are offered without a search.',
      },
    ],
    stops: [
      { screen: 'Whom for', go: (app) => app.link(AppUrl.FIND_CARE_SEARCH) },
      { screen: 'Find care', go: (app) => app.press(/Sofia/) },
      { screen: 'Change member', go: (app) => app.pressId('searchAndResultsHeader.member') },
      {
        screen: 'Plan',
        async go(app) {
          // The member drawer is still open and has to go before the header can be pressed.
          await close(app);
          await app.pressId('searchAndResultsHeader.plan');
        },
      },
      {
        screen: 'Place',
        async go(app) {
          await close(app);
          await app.pressId('searchAndResultsHeader.location');
        },
      },
      { screen: 'Position refused', go: (app) => app.pressId('useCurrentLocation') },
      { screen: 'City or ZIP code', go: (app) => app.pressId('useCityStateZip') },
      {
        screen: 'Position turned off',
        go: (app) => app.press(app.say('Use My Current Location', 'Usar mi ubicación actual')),
      },
      {
        screen: 'Places',
        async go(app) {
          await app.press(app.say('Cancel', 'Cancelar'));
          // "San" is only the start of a name, which keeps the offered places open. The next stop
          // picks "San Diego, CA" from them.
          await app.byId('changeLocationByCityZip.query').fill('San');
        },
      },
      {
        screen: 'Street address',
        async go(app) {
          await app.press('San Diego, CA');
          // Picking the city ends the choice of place, so the drawer is opened afresh to get to
          // the street address.
          await app.pressId('searchAndResultsHeader.location');
          await app.pressId('useStreetAddress');
          await app.press(app.say('Another Address', 'Otra dirección'));
        },
      },
      {
        screen: 'Directory notice',
        async go(app) {
          // Leaves the address form, since the notice is opened from the screen beneath it.
          await app.back();
          await app.pressId('viewDisclaimer');
          await app.byId('disclaimerText3').waitFor();
        },
      },
    ],
  },
  {
    name: 'find care, several plans',
    member: 'carla.reyes',
    stops: [
      {
        screen: 'Plans',
        async go(app) {
          await app.link(AppUrl.FIND_CARE_SEARCH);
          // The plan belongs to the chosen member, so Ana is picked before the plan drawer is
          // opened.
          await app.press(/Ana/);
          await app.pressId('searchAndResultsHeader.plan');
        },
      },
      {
        screen: 'Not on the plan',
        async go(app) {
          await app.press(/Platinum HMO 250/);
          await app.press(app.say('Select Plan', 'Seleccionar plan'));
          // With the other plan selected, the member drawer is opened to see who is not on it. The
          // stop is reached when the offer to change the plan shows there.
          await app.pressId('searchAndResultsHeader.member');
          await app.byId('changeMemberDrawer.changePlan').waitFor();
        },
      },
    ],
  },
  {
    name: 'find care, nothing to search in',
    member: 'frank.dillard',
    stops: [{ screen: 'Medicare Supplement', go: (app) => app.link(AppUrl.FIND_CARE_SEARCH) }],
  },
  {
    name: 'find care, cover ended',
    member: 'ian.mercer',
    stops: [{ screen: 'Contact us', go: (app) => app.link(AppUrl.FIND_CARE_SEARCH) }],
  },
  {
    name: 'find care, cared for by a partner',
    member: 'simon.keller',
    stops: [{ screen: 'Ostrel', go: (app) => app.link(AppUrl.FIND_CARE_SEARCH) }],
  },
];
