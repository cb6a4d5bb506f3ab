/*
 * Takes members through their care team: looking at a family's team, meeting an advocate, changing
 * the primary doctor, and adding, renaming and removing a provider. The walks share a way to open
 * a provider's details and an exception for requests that fail on the screen beneath those
 * details. The stops of a walk run on from one another, and in the change of doctor the answer to
 * one step is given by the stop for the next.
 */
import { AppUrl } from '@core/models';

import type { App } from '../support/App';
import { openDoctor } from '../support/finder';
import type { Exception, TourWalk } from './types';

/**
 * The end of the pattern ties it to two screens: a finding that ends in `FIND_CARE)` or
 * `SEARCH_RESULTS)` is matched, one that ends in `CARE_TEAM)` is not. The same failure on another
 * screen is therefore still reported.
 */
const coveredScreen: Exception = {
  finding: /GET_CARE_\w+ failed: offers no retry, .*(FIND_CARE|SEARCH_RESULTS)\)$/,
  reason: 'The details lie over a screen whose route stays. Each press on a provider asks again.',
};

/**
 * Waits for `addToCareTeam` as the sign that the details are up, so a stop that ends here is not
 * read too early and one that goes on can press it at once.
 */
const openDetails = async (app: App, name: string) => {
  await openDoctor(app, name);
  await app.byId('addToCareTeam').waitFor();
};

export const finderCareTeam: TourWalk[] = [
  {
    name: 'care team, a family',
    member: 'carla.reyes',
    exceptions: [
      coveredScreen,
      {
        finding: /label-content-name-mismatch.*healthSystemExtLnk/,
        reason: 'The name also says whose page it is. The check sees no space between a row’s two lines.',
      },
    ],
    stops: [
      {
        screen: 'Care team among the ways to find care',
        async go(app) {
          await app.link(AppUrl.FIND_CARE_SEARCH);
          // Chooses the family member by the start of the label. The `^` keeps out labels that
          // have the name further on.
          await app.press(/^Carla/);
          await app.byId('careTeamMembers.viewAll').scrollIntoViewIfNeeded();
        },
      },
      {
        screen: 'Doctor of the care team',
        async go(app) {
          await app.pressId('careTeamItem.PR100378');
          await app.byId('providerOverview.hours').waitFor();
        },
      },
      {
        screen: 'Care team',
        async go(app) {
          // The doctor's details still lie over the search screen, and "view all" belongs to that
          // screen.
          await app.pressId('dismiss');
          await app.pressId('careTeamMembers.viewAll');
        },
      },
      { screen: 'Why a primary doctor', go: (app) => app.pressId('myCareTeam.whyPcp') },
      {
        screen: 'Health system',
        async go(app) {
          // The explanation of why to have a primary doctor is still open from the stop before.
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('careTeamItem.healthSystem');
        },
      },
      {
        screen: 'Edit care team',
        async go(app) {
          // Goes back from the health system to the care team, where the edit button is.
          await app.pressId('healthSystemsInfo.back');
          await app.pressId('myCareTeam.edit');
        },
      },
    ],
  },
  {
    name: 'care team, an advocate',
    member: 'walter.brandt',
    stops: [
      { screen: 'Care team with an advocate', go: (app) => app.link(AppUrl.CARE_TEAM) },
      { screen: 'Advocate', go: (app) => app.pressId('member.Joan_Ferris') },
    ],
  },
  {
    name: 'care team, a new primary doctor',
    member: 'carla.reyes',
    exceptions: [
      coveredScreen,
      {
        finding: /GET_PRIMARY_CARE_PHYSICIAN_CHANGE_REASONS failed/,
        reason: 'Without reasons to choose from, the change goes on with the usual one.',
      },
    ],
    stops: [
      { screen: 'What to make of a doctor', go: (app) => openDetails(app, 'Tomas Abbott') },
      { screen: 'No new patients', go: (app) => app.pressId('assignPcpModal.assignAsPCP') },
      { screen: 'Plan', go: (app) => app.pressId('assignPcpModal.continue') },
      {
        screen: 'Member',
        async go(app) {
          // Answers the plan question that the stop before left open, then moves on. The stops
          // after this do likewise, so that each step is seen before a choice is made in it.
          await app.press(app.say('Current and upcoming plan', 'Plan actual y próximo plan'));
          await app.pressId('next');
          // The button `next` has the same id from step to step. Waiting for this title makes sure
          // that the next stop presses it on the member step and not a second time on the plan.
          await app.byId('selectMemberTitle').waitFor();
        },
      },
      {
        screen: 'PCP id',
        async go(app) {
          await app.press(/^Carla/);
          await app.pressId('next');
        },
      },
      {
        screen: 'Reason',
        async go(app) {
          // Matches a label that starts with a capital P and digits, so "P12" fits and "PCP" does
          // not. No particular id has to be known.
          await app.press(/^P\d+/);
          await app.pressId('next');
        },
      },
      {
        screen: 'Review of the change',
        async go(app) {
          await app.press(app.say('I moved', 'Me mudé'));
          await app.pressId('next');
        },
      },
      { screen: 'New doctor', go: (app) => app.pressId('next') },
      { screen: 'Care team with the new doctor', go: (app) => app.pressId('Close') },
    ],
  },
  {
    name: 'care team, someone more',
    member: 'owen.castell',
    exceptions: [
      coveredScreen,
      {
        finding: /ADD_CARE_TEAM_PROVIDER failed: .* does not send it again/,
        pass: 'shape faults',
        reason: 'Its answer is not read. What passes for a failure is the offer to report something wrong.',
      },
    ],
    stops: [
      {
        screen: 'Whose care team',
        async go(app) {
          await openDetails(app, 'Ursula Rosenthal');
          // The same id is pressed again in the next two stops, there with `last()`, as by then
          // more than one element can carry it. Taking the last match reaches the one that comes
          // latest in the page.
          await app.pressId('addToCareTeam');
        },
      },
      { screen: 'Add to the care team', go: (app) => app.byId('addToCareTeam').last().click() },
      { screen: 'Added', go: (app) => app.byId('addToCareTeam').last().click() },
      {
        screen: 'Rename',
        async go(app) {
          // The button for this comes with the stop "Added", so the provider must have been added
          // before anything can be renamed or removed.
          await app.pressId('addCareTeamButton.viewCareTeam');
          await app.pressId('myCareTeam.edit');
          await app.pressId('careTeamList.rename');
        },
      },
      {
        screen: 'Remove',
        async go(app) {
          // Leaves the renaming without a new name, to get back to the list with the remove
          // button.
          await app.press(app.say('Close', 'Cerrar'));
          await app.pressId('careTeamList.remove');
        },
      },
    ],
  },
];
