import type { App } from '../support/App';
import { isDesktop, isWide } from '../support/phone';
import type { TourWalk } from './types';

const id = (name: string) => `claims-${name}`;
const openClaim = (number: string) => async (app: App) => {
  await app.link(`/claims/details?claimNumber=${number}`);
  await app
    .byId(id(`claimItemSummary-card-${number}`))
    .getByTestId(/^claims-claimEobDetails-(container|pending)$/)
    .first()
    .waitFor();
};
const close = (app: App) => app.press(app.say(/^(Cancel|Close)$/, /^(Cancelar|Cerrar)$/));

/** The claims as the micro app shows them. */
export const claimsMicroApp: TourWalk[] = [
  {
    name: 'claims micro app',
    member: 'maria.alvarez',
    flags: { LUMENO_CLAIMS: true },
    stops: [
      {
        screen: 'Landing',
        async go(app) {
          await app.pressId('app.tab.CLAIMS_TAB');
          if (!isDesktop(app)) await app.sees(app.say('All claims', 'Todas las reclamaciones'));
        },
      },
      {
        screen: 'Claims',
        async go(app) {
          if (!isDesktop(app)) await app.press(app.say('All claims', 'Todas las reclamaciones'));
          await app.sees('2600410001');
        },
      },
      {
        screen: 'Filters',
        go: (app) =>
          app.pressId(id(isWide(app) ? 'claimsSummaryListSection-filters-header' : 'searchBar-filter-button')),
      },
      { screen: 'Choices', go: (app) => app.pressId(id('claimsFilter-member')) },
      {
        screen: 'Calendar',
        async go(app) {
          await app.press(app.say('Everyone', 'Todos'));
          await app.pressId(id('claimsFilter-start-date-calendar'));
        },
      },
      { screen: 'Approved claim', go: openClaim('2600410002') },
      {
        screen: 'Codes',
        async go(app) {
          if (!isWide(app)) await app.pressId(id('accordionItem-item-0-header'));
          await app.pressId(id('serviceItemCode-service-code-D10'));
        },
      },
      {
        screen: 'Email',
        async go(app) {
          await close(app);
          await app.pressId(id('claimEobDetails-email'));
        },
      },
      {
        screen: 'Version of a document',
        async go(app) {
          await close(app);
          await app.pressId(id('claimEobDetails-download'));
        },
      },
      { screen: 'Denied claim', go: openClaim('2600410023') },
      { screen: 'Letters', go: (app) => app.pressId(id('claimInfoFeedback-view-notifications')) },
      {
        screen: 'Appeal',
        async go(app) {
          await close(app);
          await app.pressId(id('claimInfoFeedback-how-to-appeal'));
        },
      },
      { screen: 'Pending claim', go: openClaim('2600410001') },
      { screen: 'Claim of a minor', go: openClaim('2600410004') },
      { screen: 'Prescription', go: openClaim('2600410014') },
      { screen: 'Billing terms', go: (app) => app.pressId('view-billing-term-button') },
      { screen: 'Submission of earlier versions', go: (app) => app.link('/claims/submit') },
    ],
  },
  {
    name: 'claims micro app, specialty drug',
    member: 'walter.brandt',
    flags: { LUMENO_CLAIMS: true },
    stops: [
      { screen: 'Specialty drug', go: openClaim('2600410016') },
      {
        screen: 'Last price paid',
        go: (app) => app.press(app.say('View last price paid', 'Ver el último precio pagado')),
      },
    ],
  },
  {
    name: 'claims micro app, Tolva',
    member: 'tanya.brooks',
    flags: { LUMENO_CLAIMS: true },
    stops: [
      {
        screen: 'Landing',
        async go(app) {
          await app.pressId('app.tab.CLAIMS_TAB');
          if (!isDesktop(app)) await app.sees(app.say('All claims', 'Todas las reclamaciones'));
        },
      },
      { screen: 'Denied claim', go: openClaim('2600410003') },
      { screen: 'EOB center', go: (app) => app.link('/claims/eob-center') },
    ],
  },
];
