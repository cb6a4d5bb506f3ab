import type { App } from '../support/App';
import type { TourWalk } from './types';

const id = (name: string) => `claims-${name}`;
const next = (app: App) => app.pressId('stepNavigationButtons-continue-button');
const answerYes = async (app: App, question: string) => app.pressId(`${question}-YES`);
const start = (type: string) => async (app: App) => {
  await app.link('/claims/submission-questionnaire');
  await app.pressId(id(`claimSubmissionTypes-card-${type}-button`));
};
const choose = async (app: App, option: string) => {
  await app.pressId(id(`radioColumn-option-${option}`));
  await app.pressId(id('claimsSubmissionFormTypeSelection-continue-button'));
};

/** Claims that members submit themselves. */
export const claimsMicroAppSubmission: TourWalk[] = [
  {
    name: 'claims micro app, submission',
    pagedForms: ['ClaimQuestionnaire'],
    member: 'maria.alvarez',
    flags: { LUMENO_CLAIMS: true },
    stops: [
      { screen: 'Kinds of claims', go: (app) => app.link('/claims/submission-questionnaire') },
      { screen: 'Claim for the rest of the app', go: start('DENTAL_CLAIMS') },
      { screen: 'Question', go: start('SUPPLEMENTAL_CLAIMS') },
      { screen: 'Illness', go: (app) => choose(app, 'critical-illness') },
      { screen: 'Missing answers', go: next },
      {
        screen: 'Care',
        async go(app) {
          await app.pressId('illnesses-checkbox-illnesses-stroke');
          await app.pressId('symptomsFirstAppear-add');
          await app.byId('natureOfIllness').fill(app.say('A stroke', 'Un derrame'));
          await app.byId('firstDateTreated').fill('03/09/2026');
          await answerYes(app, 'isFirstClaim');
          await next(app);
          await app.byId('repeatableGroup-add-careProviderInfo').waitFor();
        },
      },
      { screen: 'Provider', go: (app) => app.pressId('repeatableGroup-add-careProviderInfo') },
      {
        screen: 'Care with a provider',
        async go(app) {
          await app.byId('providerName').fill('Dr. Ito');
          await app.byId('treatmentDate').fill('03/09/2026');
          await app.pressId('entryDialog-save');
          await app.sees('Dr. Ito');
        },
      },
      {
        screen: 'Patient',
        async go(app) {
          await next(app);
          await answerYes(app, 'isCurrentlyEmployed');
          await answerYes(app, 'hasOtherPolicy');
          await app.byId('additionalPolicyName').fill('Other Plan');
          await app.byId('primaryPhone').fill('2125550100');
        },
      },
      {
        screen: 'Documents',
        async go(app) {
          await next(app);
          await app.pressId('attested');
        },
      },
      { screen: 'Sources of a file', go: (app) => app.pressId('documents-dropZone-select-button') },
      {
        screen: 'Claim sent',
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('stepNavigationButtons-submit-button');
          await app.byId(id('submissionConfirmation-container')).waitFor();
        },
      },
      {
        screen: 'Calendar',
        async go(app) {
          await start('SUPPLEMENTAL_CLAIMS')(app);
          await choose(app, 'critical-illness');
          await app.pressId('firstDateTreated-calendar');
        },
      },
    ],
  },
];
