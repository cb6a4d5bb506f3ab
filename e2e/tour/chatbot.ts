import type { App } from '../support/App';
import { callAgent, choose, openChat, passNotifications } from '../support/chat';
import type { Exception, TourWalk } from './types';

const topic = (english: string, spanish: string) => async (app: App) => {
  await choose(app, app.say('More topics', 'Más temas'));
  await choose(app, app.say(english, spanish));
};

/** From what lies over the chat. */
const closing = (go: (app: App) => Promise<void>) => async (app: App) => {
  await app.press(/^(Close|Cerrar)/);
  await go(app);
};

const REPEATED: Exception = {
  finding: /(CLOSE_CHAT|REFRESH_CONVERSATION) failed: after .* no failure is shown/,
  reason: 'The app soon asks again by itself.',
};

const IN_VIEW: Exception = {
  finding: /"Go to the newest message".*does nothing/,
  reason: 'It is in view already.',
};

const OFFERED_AGAIN: Exception = {
  finding: /are called alike: button "Show my ID card"/,
  reason: 'What was offered before still stands further up in the talk, and means the same.',
};

export const chatbot: TourWalk[] = [
  {
    name: 'chatbot, the bot',
    member: 'maria.alvarez',
    exceptions: [OFFERED_AGAIN, REPEATED],
    stops: [
      { screen: 'Menu', go: openChat },
      { screen: 'ID card', go: (app) => choose(app, app.say('Show my ID card', 'Ver mi tarjeta')) },
      { screen: 'Large ID card', go: (app) => app.pressId('chatbot.blockkit.inlineIdCard.open') },
      { screen: 'Benefits', go: closing(topic('Check my deductible', 'Ver mi deducible')) },
      { screen: 'Claims', go: topic('See my claims', 'Ver mis reclamaciones') },
      { screen: 'Costs', go: topic('What a visit costs', 'Cuánto cuesta una consulta') },
      { screen: 'Choices in sections', go: topic('Arrange a call', 'Programar una llamada') },
    ],
  },
  {
    name: 'chatbot, what opens over the talk',
    member: 'maria.alvarez',
    exceptions: [OFFERED_AGAIN, REPEATED],
    stops: [
      {
        screen: 'Statement',
        async go(app) {
          await openChat(app);
          await choose(app, app.say('Open my latest statement', 'Abrir mi última explicación'));
          await app.sees(app.say(/^Claim EOB #/, /^Explicación de beneficios n\.º/));
        },
      },
      { screen: 'Panel', go: closing(topic('Ask about medicines', 'Medicamentos')) },
      { screen: 'Terms', go: closing(topic('Explain insurance terms', 'Explicar términos')) },
      { screen: 'Offer of help', go: closing(topic('Who can help me?', '¿Quién me ayuda?')) },
    ],
  },
  {
    name: 'chatbot, first visit',
    member: 'nora.lindqvist',
    stops: [{ screen: 'Welcome', go: (app) => app.pressId('app.chatEntry') }],
  },
  {
    name: 'chatbot, a coordinator',
    member: 'owen.castell',
    exceptions: [IN_VIEW, OFFERED_AGAIN],
    stops: [
      {
        screen: 'Unread messages',
        async go(app) {
          await passNotifications(app);
          await openChat(app);
        },
      },
      {
        screen: 'Coordinator',
        async go(app) {
          await app.press(app.say(/^Messages from your care coordinator/, /^Mensajes de quien coordina/));
          await app.byId('chatbot.modals.agentTransition').waitFor();
          await app.page.getByTestId('chatbot.modals.agentTransition').waitFor({ state: 'detached' });
        },
      },
    ],
  },
  {
    name: 'chatbot, a representative',
    member: 'maria.alvarez',
    exceptions: [
      IN_VIEW,
      OFFERED_AGAIN,
      REPEATED,
      {
        finding: /confirmClose\.yesButton": takes away/,
        reason: 'The button by which the talk was left goes with it, and the chat says what follows.',
      },
    ],
    stops: [
      { screen: 'Representative', go: callAgent },
      { screen: 'Leaving', go: (app) => app.pressId('chatbot.liveAgent.requestCancel') },
      {
        screen: 'Survey',
        async go(app) {
          await app.pressId('chatbot.modal.confirmClose.yesButton');
          await app.sees(app.say(/How was Riley/, /Cómo fue la ayuda/));
        },
      },
    ],
  },
];
