/*
 * One walk without a member, from the login screen to the service centers of a state, then a
 * borough and its map.
 */
import type { TourWalk } from './types';

export const serviceCenters: TourWalk[] = [
  {
    name: 'service centers',
    stops: [
      {
        screen: 'Service centers',
        async go(app) {
          // Permission and position are set before the first press, so that a screen asking for
          // the location gets this fixed point and no browser prompt.
          await app.page.context().grantPermissions(['geolocation']);
          await app.page.context().setGeolocation({ latitude: 40.75, longitude: -73.87 });
          await app.pressId('auth.loginSelect.tolva');
          await app.pressId('auth.loginSelect.state');
          await app.press(app.say(/^New York/, /^Nueva York/));
          await app.pressId('auth.login.menu');
          await app.press(app.say('Community Service Centers', 'Centros de servicio comunitario'));
        },
      },
      { screen: 'Centers of a borough', go: (app) => app.press('Queens') },
      {
        screen: 'Map of a borough',
        async go(app) {
          await app.press(app.say('Show legend', 'Mostrar leyenda'));
          // Tied at both ends, so that a longer label containing the word is not pressed instead.
          await app.press(app.say(/^Map$/, /^Mapa$/));
          await app.press('Flushing');
        },
      },
    ],
  },
];
