import { settle } from '../support/activity';
import type { App } from '../support/App';
import type { TourWalk } from './types';

const cardButton = (app: App) => app.control(app.say(/^View Plan for/, /^Ver plan para/));

const firstStep = (app: App) => app.press(app.say(/^Prepare for your follow/, /^Prepárese para su cita/));

const slots = (app: App) => app.byId(/^engagement\.consultations\.slot/);

export const carePlans: TourWalk[] = [
  {
    name: 'care plans',
    member: 'ruth.okafor',
    stops: [
      {
        screen: 'Card of a care plan',
        async go(app) {
          await app.link('/healthdashboard');
          await cardButton(app).scrollIntoViewIfNeeded();
        },
      },
      { screen: 'Start of a care plan', go: (app) => cardButton(app).click() },
      { screen: 'Steps of a care plan', go: (app) => app.pressId('engagement.carePlans.start') },
      { screen: 'Step of a care plan', go: firstStep },
      {
        screen: 'Completed care plan',
        async go(app) {
          await app.link('/engagement/carePlans/completed');
          await app.sees(app.say('Great Job!', 'Gran trabajo!'));
        },
      },
      {
        screen: 'Care manager’s article',
        async go(app) {
          await app.link('/engagement/healthNews/careManagerArticle?topicId=care-manager-2');
          await app.sees(app.say('What you can do', 'Lo que puede hacer'));
        },
      },
    ],
  },
  {
    name: 'care plans, consultations',
    forms: ['PharmacyCpcc'],
    member: 'walter.brandt',
    stops: [
      {
        screen: 'Cards of the consultations',
        async go(app) {
          await app.link('/healthdashboard');
          await app.text(app.say('Schedule a call now', 'Programe una llamada ahora')).last().scrollIntoViewIfNeeded();
        },
      },
      {
        screen: 'Schedule a review',
        async go(app) {
          await app.press(app.say(/to review your prescription$/, /para revisar su receta$/));
          await slots(app).first().click();
        },
      },
      {
        screen: 'Booked call',
        async go(app) {
          await app.link('/pharmacy/consultation?appointmentType=CPCC_GIT');
          await app.sees(app.say('Call With a Pharmacy Specialist', 'Llamada con un especialista en farmacia'));
          await slots(app).first().click();
          await app.pressId('engagement.consultations.book');
          await app.sees(app.say('Your call is booked', 'Su llamada está programada'));
        },
      },
      {
        screen: 'Move a call',
        async go(app) {
          await app.link('/pharmacy/consultation?appointmentType=CPCC_GIT');
          // The confirmation beneath has a link of the same name.
          await settle(app.page);
          await app.press(app.say('Choose another time', 'Elegir otra hora'));
          await slots(app).first().waitFor();
        },
      },
      {
        screen: 'Questionnaire put off',
        async go(app) {
          await app.link('/pharmacy/consultation?appointmentType=CPCC_CMR');
          await slots(app).first().click();
          await app.pressId('engagement.consultations.book');
          await app.press(app.say('Never', 'Nunca'));
          await app.press(app.say('Do This Later', 'Hacer esto más tarde'));
        },
      },
    ],
  },
];
