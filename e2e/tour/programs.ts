/*
 * Three walks, for three demo members, through the programs screens and what opens from them. The
 * stops of a walk share one session and run in order, so a stop that opens a screen leaves it for
 * the next one to go back from or to press on. Where a label differs by language, `app.say` takes
 * both wordings, because the same presses run in English and in Spanish.
 */
import type { App } from '../support/App';
import type { TourWalk } from './types';

/**
 * Returns the promise of the press, so it can stand alone as a stop's `go` or be awaited as the
 * first step of a longer one.
 */
const openTab = (app: App) => app.tab(app.say('Programs', 'Programas'));

export const programs: TourWalk[] = [
  {
    name: 'programs, commercial',
    member: 'walter.brandt',
    stops: [
      // The health risk form opens above it, and what fails there shows there.
      { screen: 'My Health, with programs', go: (app) => app.link('/healthdashboard') },
      { screen: 'Programs', go: openTab },
      { screen: 'Coach', go: (app) => app.press(app.say(/^Well-Being Coach/, /^Orientación de bienestar/)) },
      {
        screen: 'Vendor',
        async go(app) {
          // The coach screen is still open from the stop before, and the vendor is pressed on the
          // list beneath it. Its name is the same in both languages, so it needs no `app.say`.
          await app.back();
          await app.press(/^MoveClub/);
        },
      },
      {
        screen: 'Vendor drawer',
        async go(app) {
          await app.back();
          await app.press(app.say(/^Healthy Benefits Card/, /^Tarjeta de beneficios/));
        },
      },
      { screen: 'A program that is not theirs', go: (app) => app.link('/programs/details') },
      {
        screen: 'Health risk form',
        async go(app) {
          // The stop before followed a link away from the list, so the tab has to bring the list
          // back before the assessment can be pressed.
          await openTab(app);
          await app.press(app.say(/^Health Risk Assessment/, /^Evaluación de riesgos de salud/));
        },
      },
      {
        screen: 'All programs, from My Health',
        async go(app) {
          await app.link('/healthdashboard');
          await app.press(app.say('View All: Featured Programs', 'Ver Todos: Programas destacados'));
        },
      },
      {
        screen: 'A program, from My Health',
        // Pressed in the list that "View All" opened in the stop before. Without that stop this
        // one has no way of its own to the list.
        go: (app) => app.press(app.say(/^Condition Care/, /^Cuidado de afecciones/)),
      },
      { screen: 'Cancer Care', go: (app) => app.link('/engagement/cancerProgram') },
      { screen: 'Preventive Health Guidelines', go: (app) => app.link('/engagement/preventiveHealthGuidelines') },
      { screen: 'Patient Safety', go: (app) => app.press(app.say(/^Your medicines/, /^Sus medicamentos/)) },
    ],
  },
  {
    name: 'programs, tolva',
    member: 'tanya.brooks',
    stops: [
      { screen: 'Programs, Tolva', go: openTab },
      { screen: 'Rides', go: (app) => app.press(app.say(/^Rides to Care/, /^Transporte médico/)) },
    ],
  },
  {
    name: 'programs, student',
    member: 'june.abara',
    stops: [
      {
        screen: 'Assistant’s programs',
        async go(app) {
          // The button below belongs to the assistant, so this press has to come first. The next
          // stop goes on from where the two presses lead.
          await app.press(app.say('Explore now', 'Explorar ahora'));
          await app.pressId('dashboard.genAiBottomWidget.programsButton');
        },
      },
      {
        screen: 'Programs, student',
        go: (app) => app.pressId('dashboard.genAiBottomWidget.viewAllProgramsButton'),
      },
      { screen: 'Video Visits', go: (app) => app.press(app.say(/^Video Visits/, /^Visitas por video/)) },
      {
        screen: 'Student notice',
        // With large text the assistant's button, which can be moved, lies over this one.
        go: (app) => app.control(app.say('Start a Visit', 'Iniciar una visita')).press('Enter'),
      },
    ],
  },
];
