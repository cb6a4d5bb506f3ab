import type { TourWalk } from './types';

export const careGaps: TourWalk[] = [
  {
    name: 'care gaps',
    member: 'maria.alvarez',
    exceptions: [
      {
        finding: /"Archive, .*cannot be pressed|overlap: "Archivar" in the screen and .* in careGap\.tabs\.row/,
        reason: 'It lies under its row until a swipe uncovers it.',
      },
      {
        finding: /"Archive, .*leaves the focus nowhere/,
        pass: 'presses',
        reason: 'The next row takes its place, where a phone goes on.',
      },
    ],
    stops: [
      {
        screen: 'Care gaps',
        go: (app) =>
          app
            .menu(app.say('Optimize Your Care', 'Optimice su atención'))
            .then(() => app.byId('careGap.card.flu-shot').waitFor()),
      },
      { screen: 'Available', go: (app) => app.pressId('careGap.landing.manageAll') },
      { screen: 'One care gap', go: (app) => app.pressId('careGap.tabs.row.hearing-test') },
      {
        screen: 'Nothing archived',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('careGap.tabs.archived');
        },
      },
      { screen: 'Completed', go: (app) => app.pressId('careGap.tabs.completed') },
    ],
  },
];
