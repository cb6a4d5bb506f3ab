/*
 * Five walks through a provider's details: a doctor, costs by procedure, costs for a member,
 * reviews, and places such as a hospital and a pharmacy. A walk lists providers by a query, opens
 * one, and then moves between the screens that hang off its details by going back and pressing the
 * next button. The number of steps back matters, since the next test ID has to be on the screen
 * that they uncover. All five share the same accepted finding.
 */
import type { App } from '../support/App';
import { listProviders, openProvider } from '../support/finder';
import type { Exception, TourWalk } from './types';

/**
 * Opening the provider is not enough for a stop to end, so this also waits for the office hours,
 * which stand on the overview. A provider whose overview lacks that element would make it time
 * out.
 */
const openDetails = async (app: App, name: string) => {
  await openProvider(app, name);
  await app.byId('providerOverview.hours').waitFor();
};

/**
 * For screens that open from the same parent. From "Services", for example, the step back returns
 * to the overview, and `providerOverview.INSURANCE_PLANS` is then pressed there. It fits only
 * where a single step back uncovers the button.
 */
const backTo = async (app: App, testId: string) => {
  await app.back();
  await app.pressId(testId);
};

/**
 * The pattern is tied to the end of the text, so it accepts a failed `GET_CARE_` read without a
 * retry only where the finding ends in `SEARCH_RESULTS)`. The same failure reported with another
 * ending still counts. No `pass` is given, so it is not limited to one.
 */
const exceptions: Exception[] = [
  {
    finding: /GET_CARE_\w+ failed: offers no retry, .*SEARCH_RESULTS\)$/,
    reason: 'The details lie over the results, whose route stays. Each press on a provider asks again.',
  },
];

export const providerDetails: TourWalk[] = [
  {
    name: 'provider details, a doctor',
    member: 'owen.castell',
    exceptions,
    stops: [
      {
        screen: 'Overview',
        async go(app) {
          await listProviders(app, 'specialtyCode=25');
          await openDetails(app, 'Priya Raman');
        },
      },
      { screen: 'Already the primary doctor', go: (app) => app.pressId('assignPcpModal.assignAsPCP') },
      {
        screen: 'Office hours',
        // The message about the primary doctor is still open and has to be closed before the hours
        // can be pressed.
        async go(app) {
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('providerOverview.allHours');
        },
      },
      { screen: 'Locations', go: (app) => app.pressId('providerDetails.viewLocations') },
      { screen: 'Specialty', go: (app) => backTo(app, 'providerQuickFacts.specialty') },
      { screen: 'Services', go: (app) => backTo(app, 'providerOverview.SERVICES') },
      { screen: 'Insurance plans', go: (app) => backTo(app, 'providerOverview.INSURANCE_PLANS') },
      { screen: 'Affiliations', go: (app) => backTo(app, 'providerOverview.AFFILIATIONS') },
      { screen: 'Sort affiliations', go: (app) => app.pressId('providerAffiliations.sort') },
      { screen: 'Filter affiliations', go: (app) => backTo(app, 'providerAffiliations.filter') },
      {
        screen: 'Affiliated provider',
        async go(app) {
          // Leaves the filter, which the stop before opened over the affiliations.
          await app.back();
          // The pattern can match several affiliations, and Playwright refuses to click a locator
          // with more than one match, hence `first()`.
          await app
            .byId(/^providerAffiliations\.affiliation/)
            .first()
            .click();
          // The same wait as in `openDetails`, repeated because this provider is opened from the
          // affiliations and not by name from a list.
          await app.byId('providerOverview.hours').waitFor();
        },
      },
      {
        screen: 'More details',
        async go(app) {
          // Two steps, because two screens lie over the doctor: the affiliated provider, then the
          // affiliations. After only one, the tab of the doctor's own details would not be in
          // reach.
          await app.back();
          await app.back();
          await app.pressId('moreDetailsTab');
        },
      },
      { screen: 'License numbers', go: (app) => app.pressId('providerMoreDetailsItem.stateLicense.link') },
      {
        screen: 'Ratings',
        async go(app) {
          await app.back();
          // The step back returns to the "More details" tab, which an earlier stop chose. The
          // ratings count is on the overview, so that tab has to be chosen again.
          await app.pressId('overviewTab');
          await app.pressId('providerRatingsDetails.ratingsCount');
        },
      },
      {
        screen: 'Report',
        async go(app) {
          await app.back();
          await app.pressId('reportIncorrectData.report');
        },
      },
    ],
  },
  {
    name: 'provider details, costs',
    member: 'owen.castell',
    exceptions,
    stops: [
      {
        screen: 'Procedure costs',
        async go(app) {
          // The costs depend on how the providers were found: a list made by procedure leads to
          // `treatmentCosts`. Any first card will do, so it is picked by the start of its test ID
          // and not by a name.
          await listProviders(app, 'procedureCode=mri');
          await app
            .byId(/^providerCard\.PR/)
            .first()
            .click();
          await app.pressId('costEstimateTab');
          await app.byId('treatmentCosts').waitFor();
        },
      },
      { screen: 'About the procedure', go: (app) => app.pressId('aboutProcedure') },
      {
        screen: 'Treatment costs',
        async go(app) {
          // The first step closes the explanation, the second leaves the provider, so that the
          // cost on the card in the list can be pressed.
          await app.back();
          await app.back();
          await app.pressId('providerCard.cost');
        },
      },
      {
        screen: 'Visit costs',
        async go(app) {
          await app.back();
          await app.back();
          // The button is the same as in the stop before. What differs is the list, now made by
          // specialty instead of by procedure.
          await listProviders(app, 'specialtyCode=25');
          await app.pressId('providerCard.cost');
        },
      },
    ],
  },
  {
    name: 'provider details, procedures by name',
    member: 'devon.pike',
    exceptions,
    stops: [
      {
        screen: 'Member costs',
        async go(app) {
          await listProviders(app, 'procedureCode=primary-care');
          await app
            .byId(/^providerCard\.PR/)
            .first()
            .click();
          await app.pressId('costEstimateTab');
          // For this member the cost tab is awaited by `memberCosts`, where the walk above waits
          // for `treatmentCosts`.
          await app.byId('memberCosts').waitFor();
        },
      },
      { screen: 'Search for a procedure', go: (app) => app.byId('searchProcedure').fill('a') },
    ],
  },
  {
    name: 'provider details, reviews',
    member: 'walter.brandt',
    exceptions,
    stops: [
      {
        screen: 'Reviews',
        async go(app) {
          await listProviders(app, 'specialtyCode=25');
          await openDetails(app, 'Kofi Gutierrez');
          await app.pressId('providerRatingsDetails.ratingsCount');
          // One review is enough to show that the data has come. Without `first()` the wait would
          // fail as soon as two reviews matched.
          await app.byId('reviewCard.review').first().waitFor();
        },
      },
      { screen: 'All answers', go: (app) => app.pressId('reviewCard.expand') },
      { screen: 'Sort reviews', go: (app) => app.pressId('providerReviews.sort') },
      {
        screen: 'Add a review',
        async go(app) {
          // The sorting choices are closed first. `backTo` then leaves the reviews, because the
          // button for adding one is on the provider's overview.
          await app.press(app.say('Close', 'Cerrar'));
          await backTo(app, 'providerRatingsDetails.addReview');
        },
      },
      { screen: 'Terms for reviews', go: (app) => app.pressId('addReview.viewTerms') },
    ],
  },
  {
    name: 'provider details, places',
    member: 'owen.castell',
    exceptions,
    stops: [
      {
        screen: 'Hospital',
        async go(app) {
          await listProviders(app, 'specialtyCode=28');
          await openDetails(app, '');
        },
      },
      { screen: 'Its details', go: (app) => app.pressId('moreDetailsTab') },
      {
        screen: 'Pharmacy',
        async go(app) {
          // Choosing a tab is not undone by going back, so the first step leaves the hospital and
          // the second its list. The search for pharmacies then starts afresh.
          await app.back();
          await app.back();
          await listProviders(app, 'providerTypeCodes=R');
          await openDetails(app, 'Juniper Street Pharmacy');
        },
      },
      { screen: 'Pharmacy features', go: (app) => app.pressId('providerGeneralInfo.features') },
      { screen: 'Its details', go: (app) => backTo(app, 'moreDetailsTab') },
    ],
  },
];
