import { AppUrl } from '@core/models';

import type { App } from '../support/App';
import { back, steps } from './steps';
import type { TourWalk } from './types';

const opens = (url: AppUrl) => async (app: App) => {
  await app.link(url);
  await app.byId('commonui.webview').waitFor();
};

const pageOf = (english: string, spanish: string) => async (app: App) => {
  await app.press(app.say(english, spanish));
  await app.byId('commonui.webview').waitFor();
};

const hub = async (app: App) => {
  await app.link(AppUrl.VIRTUAL_CARE_HUB);
  await app.byId('care.screen.virtualCareHub.sectionHeader').waitFor();
};

const visit = async (app: App) => {
  await app.pressId('care.virtualCareHub.virtualVisit');
  await app.byId('commonui.webview').waitFor();
};

const symptoms = pageOf('Check your symptoms', 'revise sus síntomas');
const findCare = pageOf('find care near you', 'busque atención cerca de usted');

export const care: TourWalk[] = [
  {
    name: 'care center',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Care center', go: (app) => app.tab(app.say('Care', 'Atención')) },
      { screen: 'Virtual care', go: hub },
      { screen: 'Consent', go: (app) => app.pressId('care.virtualCareHub.headway') },
      {
        screen: 'Virtual visit',
        async go(app) {
          await app.press(app.say('Cancel', 'Cancelar'));
          await visit(app);
        },
      },
      { screen: 'Symptom checker', go: steps(hub, symptoms) },
      { screen: 'Find care page', go: steps(hub, findCare) },
      { screen: 'Cost tools', go: opens(AppUrl.LOCAL_PROVIDER_COST_TOOLS) },
      {
        screen: 'Virtual therapy',
        async go(app) {
          await hub(app);
          await app.pressId('care.virtualCareHub.headway');
          await app.press(app.say('I agree to share this information', 'Acepto compartir esta información'));
          await app.press(app.say('Continue', 'Continuar'));
          await app.byId('commonui.webview').waitFor();
        },
      },
      { screen: 'Virtual tab', go: (app) => app.tab('Virtual') },
      { screen: 'Symptom checker on the tab', go: symptoms },
      { screen: 'Find care page on the tab', go: steps(back, findCare) },
      { screen: 'Virtual visit on the tab', go: steps(back, visit) },
    ],
  },
  {
    name: 'care team',
    member: 'tanya.brooks',
    stops: [
      { screen: 'Care center, Tolva', go: (app) => app.tab(app.say('Care', 'Atención')) },
      { screen: 'Care team', go: (app) => app.menu(app.say('My Care Team', 'Mi equipo de atención')) },
      { screen: 'Coordinator', go: (app) => app.pressId('careTeam.landing.coordinator') },
      {
        screen: 'Doctor',
        async go(app) {
          await app.back();
          await app.pressId('careTeam.landing.primaryDoctor');
        },
      },
    ],
  },
  {
    name: 'care team, none yet',
    member: 'nia.carver',
    flags: { ORGAN_DONOR_REGISTRY: false },
    stops: [{ screen: 'No care team', go: (app) => app.menu(app.say('My Care Team', 'Mi equipo de atención')) }],
  },
];
