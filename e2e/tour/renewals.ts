/*
 * Two walks through renewals: one for a member with a renewal due, who also opens the notices and
 * community resources, and one for a member with nothing to renew.
 */
import { MAILBOX_REFUSED } from './exceptions';
import type { TourWalk } from './types';

export const renewals: TourWalk[] = [
  {
    name: 'renewals',
    member: 'felix.duarte',
    exceptions: [MAILBOX_REFUSED],
    stops: [
      { screen: 'Renewal due', go: (app) => app.menu(app.say('Renewals', 'Renovaciones')) },
      {
        screen: 'After a move',
        // Stays on the renewals screen and only scrolls, so that its lower part comes into view.
        go: (app) => app.text(app.say('Have questions?', '¿Tiene alguna pregunta?')).scrollIntoViewIfNeeded(),
      },
      {
        screen: 'Notices as a web page',
        async go(app) {
          await app.menu(app.say('Documents', 'Documentos'));
          await app.press(app.say('Notices of Action', 'Avisos de acción'));
          // The page is shown inside the app, so the stop waits for its container and does not end
          // on the press.
          await app.byId('commonui.webview').waitFor();
        },
      },
      {
        screen: 'Community resources as a web page',
        go: (app) => app.menu(app.say('Community Resources', 'Recursos comunitarios')),
      },
    ],
  },
  {
    name: 'renewals, commercial',
    member: 'maria.alvarez',
    stops: [
      {
        screen: 'Nothing to renew',
        async go(app) {
          // Reached by link and not through the menu. The text then confirms the empty state.
          await app.link('/renewals');
          await app.sees(app.say('Nothing to renew here', 'No hay nada que renovar aquí'));
        },
      },
    ],
  },
];
