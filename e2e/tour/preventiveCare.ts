/*
 * Walks a member through the preventive care checklist, from the menu to a service that is marked
 * as done. The stops share one session and each starts where the last one ended, so their order
 * matters: the flu shot is reached by going back from the wellness exam, and the marking applies
 * to the flu shot.
 */
import type { TourWalk } from './types';

export const preventiveCare: TourWalk[] = [
  {
    name: 'preventive care',
    member: 'maria.alvarez',
    exceptions: [
      {
        finding: /color-contrast.*foreground color: #ffffff, background color: #3bb273/,
        reason: 'The design prescribes white on the green of a finished service’s strip.',
      },
    ],
    stops: [
      {
        screen: 'Checklist',
        go: (app) =>
          app.menu(app.say('Preventive Care Checklist', 'Lista de atención preventiva')).then(() => app.sees('1/3')),
      },
      { screen: 'Services', go: (app) => app.byId('preventiveCareGuide.card.FLUSHT').scrollIntoViewIfNeeded() },
      {
        screen: 'Checklist, further down',
        go: (app) =>
          app.byId('preventiveCareGuide.accordion.whatPreventiveCare.descriptionParagraphTwo').scrollIntoViewIfNeeded(),
      },
      { screen: 'Wellness exam', go: (app) => app.press(app.say(/^Wellness Exam/, /^Examen de bienestar/)) },
      {
        screen: 'Flu shot',
        // Both services are opened from the checklist, so the exam has to be left first. The
        // patterns are open at the end because a card's name may go on after the title.
        async go(app) {
          await app.back();
          await app.press(app.say(/^Flu Shot/, /^Vacuna contra la gripe/));
        },
      },
      { screen: 'Mark as done', go: (app) => app.press(app.say(/^Mark as Done$/, /^Marcar como hecho$/)) },
      {
        screen: 'Marked as done',
        async go(app) {
          await app.pressId('preventiveCareGuide.markAsDone.submit');
          await app.sees(app.say('UPCOMING', 'PRÓXIMO'));
          await app.text(app.say('UPCOMING', 'PRÓXIMO')).scrollIntoViewIfNeeded();
        },
      },
    ],
  },
];
