import type { App } from '../support/App';
import { openClaim } from '../support/claims';
import { back, pressIds, steps } from './steps';
import type { TourWalk } from './types';

const landing = (app: App) => app.pressId('app.tab.CLAIMS_TAB');
const reveal = (testId: string) => (app: App) => app.byId(testId).last().scrollIntoViewIfNeeded();

/** A family that has had no care yet this year, as in the first days of January, is shown no sum of it. */
async function revealYearSoFar(app: App): Promise<void> {
  const summary = app.byId('claims.financialSummary').last();
  if ((await summary.count()) > 0) await summary.scrollIntoViewIfNeeded();
}

const closeDrawer = (app: App) => app.press(app.say('Close', 'Cerrar'));
const claim = (claimNumber: string) => (app: App) => openClaim(app, claimNumber);
const hub = (app: App) => app.link('/claims/landing');
const failEobs = (app: App) => app.sandbox.answer('GET_CLAIMS_EOB', {});
const monthlyEob = (app: App) => app.byId('claims.details.eob').last().click();

export const claims: TourWalk[] = [
  {
    name: 'claims, list and details',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Claims', go: landing },
      { screen: 'This year so far', go: revealYearSoFar },
      { screen: 'Claim letters', go: pressIds('claims.notifications.link') },
      { screen: 'Medical claims', go: steps(closeDrawer, pressIds('claims.landing.medical')) },
      { screen: 'Claim filters', go: pressIds('claims.summary.filterButton') },
      {
        screen: 'More claim filters',
        go: (app) => app.control(app.say('Out of network', 'Fuera de la red')).scrollIntoViewIfNeeded(),
      },
      { screen: 'Approved claim', go: steps(closeDrawer, claim('2600410002')) },
      { screen: 'Costs and documents', go: reveal('claims.details.eob') },
      { screen: 'Billing terms', go: pressIds('claims.details.claimCostBreakDown.billingTerms') },
      { screen: 'Monthly statement', go: steps(back, monthlyEob) },
      {
        screen: 'Email an EOB',
        go: steps(closeDrawer, failEobs, pressIds('claims.details.eob'), reveal('claim.emailEob.sendButton')),
      },
    ],
  },
  {
    name: 'claims, other outcomes',
    member: 'maria.alvarez',
    stops: [
      { screen: 'Pending claim', go: steps(landing, pressIds('claims.landing.medical'), claim('2600410001')) },
      { screen: 'Sensitive claim', go: steps(back, claim('2600410005')) },
      { screen: 'Denied claim', go: steps(back, claim('2600410003')) },
      { screen: 'Reasons for denial', go: pressIds('claims.details.reasonsForClaimDenial.link') },
      { screen: 'Appeal', go: steps(back, pressIds('claims.details.appeal.link')) },
      {
        screen: 'Pharmacy claim',
        go: steps(
          hub,
          pressIds('claims.landing.pharmacy'),
          claim('2600410014'),
          reveal('claims.details.costBreakDown.linkToViewPrice'),
        ),
      },
    ],
  },
  {
    name: 'claims, EOB center',
    member: 'walter.brandt',
    stops: [
      { screen: 'Claims without the submission center', go: steps(landing, reveal('claims.landing.viewClaims')) },
      { screen: 'EOB center', go: pressIds('claims.landing.eobCenter') },
      { screen: 'Medical EOBs', go: pressIds('claims.eobLandingCard.card-EOB_MEDICAL') },
      { screen: 'Monthly EOBs', go: (app) => app.tab(app.say('Monthly', 'Mensuales')) },
      { screen: 'EOB filters', go: pressIds('claims.eobsSummary.filter.filterButton') },
      { screen: 'Dental EOBs', go: steps(closeDrawer, back, pressIds('claims.eobLandingCard.card-EOB_DENTAL')) },
      { screen: 'Vision EOBs', go: steps(back, pressIds('claims.eobLandingCard.card-EOB_VISION')) },
      { screen: 'Chiropractic EOBs', go: steps(back, pressIds('claims.eobLandingCard.card-EOB_CHIROPRACTIC')) },
      { screen: 'Pharmacy EOBs', go: steps(back, pressIds('claims.eobLandingCard.card-EOB_PHARMACY')) },
    ],
  },
  {
    name: 'claims, Tolva',
    exceptions: [
      {
        finding: /GET_CLAIM_DETAILS failed: offers no retry/,
        pass: 'shape faults',
        reason: 'The claim itself comes with the list, and may have no lines.',
      },
    ],
    member: 'tanya.brooks',
    stops: [
      { screen: 'Claims', go: landing },
      { screen: 'Medical claims', go: pressIds('claims.landing.medical') },
      { screen: 'Claim details', go: pressIds('claims.summary.claim') },
    ],
  },
];
