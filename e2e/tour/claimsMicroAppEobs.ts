import type { App } from '../support/App';
import { isWide } from '../support/phone';
import type { TourWalk } from './types';

const id = (name: string) => `claims-${name}`;
const backTo = (app: App, screen: string) => app.link(`/claims/${screen}`);

/** The EOB center and the financial summary of the claims micro app. */
export const claimsMicroAppEobs: TourWalk[] = [
  {
    name: 'claims micro app EOBs',
    member: 'maria.alvarez',
    flags: { LUMENO_CLAIMS: true },
    exceptions: [
      {
        finding: /dateRangeFilter-show-button\): does nothing/,
        reason: 'Applies the chosen period, which is shown already.',
      },
    ],
    stops: [
      { screen: 'EOB center', go: (app) => backTo(app, 'eob-center') },
      { screen: 'Explanation', go: (app) => app.pressId(id('eobLandingHeader-understand-eob-button')) },
      {
        screen: 'Go digital',
        async go(app) {
          await app.pressId(id('eobLandingHeader-close-button'));
          await app.pressId(id('goDigitalOffer-card.button'));
        },
      },
      {
        screen: 'Medical EOBs',
        async go(app) {
          await app.pressId(id('goDigitalOffer-dialog.cancel'));
          await app.pressId(id('eobCard-EOB_MEDICAL-button'));
        },
      },
      {
        screen: 'EOB filters',
        async go(app) {
          if (!isWide(app)) await app.pressId(id('eobFilters-filter-button'));
        },
      },
      {
        screen: 'Monthly EOBs',
        async go(app) {
          await app.press(app.say('Apply', 'Aplicar'));
          await app.pressId('eob-tabs-monthly');
        },
      },
      {
        screen: 'EOB version',
        go: (app) => app.pressId(id(isWide(app) ? 'eobSummaryTable-download-button' : 'eobItemCard-download-button')),
      },
      { screen: 'Pharmacy statements', go: (app) => backTo(app, 'eob-center/pharmacy-summary') },
      { screen: 'Financial summary', go: (app) => backTo(app, 'financial-summary') },
    ],
  },
];
