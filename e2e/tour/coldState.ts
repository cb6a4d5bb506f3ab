import type { App } from '../support/App';
import type { TourWalk } from './types';

const entry = (english: string, spanish: string) => async (app: App) => {
  await app.back();
  await app.press(app.say(english, spanish));
};

const STORED_ACCOUNTS = ['maria.alvarez', 'tanya.brooks'];

export const coldState: TourWalk[] = [
  {
    name: 'Menu before login',
    exceptions: [
      {
        finding: /^Unavailable: GET_PUBLIC_FEATURES failed: the failure stays after a retry/,
        reason: 'This stop closes the app by remote configuration, so reloading leads back to it.',
      },
    ],
    stops: [
      { screen: 'Menu', go: (app) => app.press(app.say('Menu', 'Menú')) },
      { screen: 'Language', go: (app) => app.press(app.say('App Language', 'Idioma de la aplicación')) },
      { screen: 'Technical support', go: entry('Technical Support', 'Soporte técnico') },
      { screen: 'Find care', go: entry('Find Care', 'Buscar atención') },
      { screen: 'Questions', go: entry('Frequently Asked Questions', 'Preguntas frecuentes') },
      { screen: 'Privacy', go: entry('Privacy Policy', 'Política de privacidad') },
      { screen: 'Terms', go: entry('Terms of Use', 'Términos de uso') },
      { screen: 'Nondiscrimination', go: entry('Nondiscrimination', 'No discriminación') },
      {
        screen: 'Unavailable',
        go: async (app) => {
          await app.sandbox.answer('/remote-config', { appUnavailable: true });
          await app.open();
          await app.byId('coldState.appUnavailable').waitFor();
        },
      },
    ],
  },
  {
    // The brand with the lightest colors.
    name: 'Western New York before login',
    stops: [
      {
        screen: 'Login',
        go: async (app) => {
          await app.byId('auth.login').waitFor();
          await app.pressId('auth.loginSelect.tolva');
          await app.pressId('auth.loginSelect.state');
          await app.press(app.say('New York (Western)', 'Nueva York (oeste)'));
        },
      },
      { screen: 'Menu', go: (app) => app.press(app.say('Menu', 'Menú')) },
      { screen: 'Technical support', go: (app) => app.press(app.say('Technical Support', 'Soporte técnico')) },
      { screen: 'Accessibility', go: entry('Accessibility', 'Accesibilidad') },
    ],
  },
  {
    name: 'Member choice before login',
    stops: [
      {
        screen: 'Change member',
        go: async (app) => {
          for (const username of STORED_ACCOUNTS) {
            await app.logInAs(username);
            await app.isSignedIn();
            await app.signOut();
          }
          await app.press(app.say('Menu', 'Menú'));
          await app.byId('coldState.selectMemberMenu.tanya.brooks').waitFor();
        },
      },
      { screen: 'Menu of a state', go: (app) => app.pressId('coldState.selectMemberMenu.tanya.brooks') },
      { screen: 'Another member', go: (app) => app.press(app.say('Change Member', 'Cambiar de miembro')) },
    ],
  },
];
