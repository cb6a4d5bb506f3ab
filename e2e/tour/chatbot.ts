import type { App } from '../support/App';
import { callAgent, choose, openChat } from '../support/chat';
import type { TourWalk } from './types';

const topic = (english: string, spanish: string) => async (app: App) => {
  await choose(app, app.say('More topics', 'Más temas'));
  await choose(app, app.say(english, spanish));
};

export const chatbot: TourWalk[] = [
  {
    name: 'chatbot, the bot',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Menu', go: openChat },
      { screen: 'ID card', go: (app) => choose(app, app.say('Show my ID card', 'Ver mi tarjeta')) },
      { screen: 'Benefits', go: topic('Check my deductible', 'Ver mi deducible') },
      { screen: 'Claims', go: topic('See my claims', 'Ver mis reclamaciones') },
      { screen: 'Costs', go: topic('What a visit costs', 'Cuánto cuesta una consulta') },
      { screen: 'Choices in sections', go: topic('Arrange a call', 'Programar una llamada') },
    ],
  },
  {
    name: 'chatbot, a representative',
    member: 'maria.alvarez',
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
