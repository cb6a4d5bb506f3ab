/*
 * Changes a member's primary doctor and care team, and checks what is said when a change is
 * refused or fails. Each change starts on a doctor's page and goes through steps for the plans,
 * the member and at times a reason. Failures are set in the sandbox just before the press that
 * sends the request, and the same button is then pressed again without starting over. The last
 * test follows only the way back out of these screens.
 */
import { AppUrl } from '@core/models';

import type { App } from './support/App';
import { openDoctor } from './support/finder';
import { expect, test } from './support/test';

/**
 * Chooses both plans at once and then the member, and ends on whichever step comes next. For Carla
 * that is a refusal in the first case and a further choice in the other two.
 */
const choosePlansAndMember = async (app: App, member: RegExp) => {
  await app.press('Current and upcoming plan');
  await app.pressId('next');
  await app.press(member);
  await app.pressId('next');
};

test('a new primary doctor for two plans: refused for age, refused by the plan, then accepted', async ({
  app,
  sandbox,
}) => {
  await app.signIn('carla.reyes');
  // A pediatrician.
  await app.link(`${AppUrl.FIND_CARE_SEARCH}?providerId=PR100387`);
  await app.pressId('assignPcpModal.assignAsPCP');
  await choosePlansAndMember(app, /^Carla/);
  await app.sees(/Daniela Pereira can’t be the PCP of Carla Reyes/);
  await app.pressId('Close');
  // After the refusal is closed the member is still chosen, so the way on must stay shut.
  await expect(app.byId('next')).toBeDisabled();

  await openDoctor(app, 'Yusuf Thorne');
  await app.pressId('assignPcpModal.assignAsPCP');
  await choosePlansAndMember(app, /^Carla/);
  await app.press(/^P\d+/);
  await app.pressId('next');
  await app.sees(/can’t be changed in the app \(PCP101\)/);

  await openDoctor(app, 'Tomas Abbott');
  await app.pressId('assignPcpModal.assignAsPCP');
  // This doctor brings up one more step before the plans, which the two before did not.
  await app.pressId('assignPcpModal.continue');
  await choosePlansAndMember(app, /^Carla/);
  await app.press(/^P\d+/);
  await app.pressId('next');
  await app.press('I moved');
  await app.pressId('next');
  // The change covers two plans, and one failure leaves the other to go through. The message must
  // name the plan that was left out, and the next press has to finish the job.
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_PRIMARY_CARE_PHYSICIAN', status: 500, times: 1 });
  await app.pressId('next');
  await app.sees(/was not changed in Gold HMO 500/);
  // Whether the rest goes through does not depend on reading the plans anew.
  await sandbox.fail({ kind: 'status', operation: 'GET_PRIMARY_CARE_PHYSICIAN_DETAILS', status: 500 });
  await app.pressId('Close');
  // The message must be gone before "next" is pressed on the step beneath it.
  await expect(app.byId('Close')).toHaveCount(0);
  await app.pressId('next');
  await app.sees(/Tomas Abbott will be the PCP of Carla Reyes in Platinum HMO 250/);
  await app.pressId('Close');
  await app
    .byId(/^careTeamItem\.PR/)
    .filter({ hasText: 'Tomas Abbott' })
    .click();
  await app.sees('Tomas Abbott, MD');

  await app.back();
  await app.pressId('careTeamItem.healthSystem');
  // The wait for the new window starts together with the press, since a window that opened before
  // anyone listened would be missed.
  const [portal] = await Promise.all([app.page.waitForEvent('popup'), app.press(/Patient Portal/)]);
  await portal.close();
  await app.press(/^Hospitals/);
  await app.sees(/^Showing 1–/);
});

test('a provider joins another member’s care team, is renamed and removed, also after a failure', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez');
  await openDoctor(app, 'Priya Raman');
  await app.pressId('addToCareTeam');
  await app.press(/^Sofia/);
  // The button that opened this step carries the same test id, so the last one on the page is
  // taken, which is the one that confirms.
  await app.byId('addToCareTeam').last().click();
  await app.sees(/add Priya Raman to Sofia Alvarez’s care team/);
  await sandbox.fail({ kind: 'status', operation: 'ADD_CARE_TEAM_PROVIDER', status: 500, times: 1 });
  await app.byId('addToCareTeam').last().click();
  await app.sees(/was not added/);
  await app.byId('addToCareTeam').last().click();
  await app.pressId('addCareTeamButton.viewCareTeam');
  await app.sees(/^Everyone who looks after Sofia’s health/);

  await app.pressId('myCareTeam.edit');
  await app.pressId('careTeamList.rename');
  await app.byId('renameProviderDrawer.nickName').fill('Dr. Priya');
  await app.pressId('renameProviderDrawer.save');
  await app.sees('Dr. Priya');
  await app.pressId('careTeamList.remove');
  await sandbox.fail({ kind: 'status', operation: 'UPDATE_CARE_TEAM_PROVIDER', status: 500, times: 1 });
  await app.pressId('careTeamList.confirmRemove');
  // The dialog stays open with its explanation, so the removal can be confirmed again from where
  // it failed.
  await expect(app.page.getByRole('dialog', { name: 'Remove from Care Team' })).toContainText(/is still in the care/);
  await app.pressId('careTeamList.confirmRemove');
  await expect(app.byId('careTeamList.remove')).toHaveCount(0);
  // The removed row takes the focused button with it. The focus has to land on the primary care
  // part and not get lost.
  await expect(app.page.locator(':focus')).toContainText('Primary Care');
  await app.pressId('careTeamList.done');

  await app.pressId('myCareTeam.whyPcp');
  await app.pressId('pcpInfoDrawer.search');
  await expect(app.byId('searchResultsContent.count')).toBeVisible();
});

test('the ways out of the care team and the appointments lead back to where the member came from', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.tab('Care');
  await app.press(/^Your care team/);
  const doctor = app.byId(/^careTeamItem\.PR/).first();
  await doctor.click();
  await app.back();
  await doctor.click();
  await app.pressId('addToCareTeam');
  await app.press(/^Daniel/);
  await app.byId('addToCareTeam').last().click();
  // The same two presses as in the test before: the first leads to the question whether to add the
  // provider, the second answers it.
  await app.byId('addToCareTeam').last().click();
  await app.pressId('addCareTeamButton.viewCareTeam');
  await app.sees(/^Everyone who looks after Daniel’s health/);
  // A single step has to lead to the Care tab, past the doctor's page and the steps for adding.
  await app.back();
  await expect(app.control(/^Find care/)).toBeVisible();

  await app.menu('Manage Appointments');
  await app.back();
  await expect(app.byId('app.moreMenu')).toBeVisible();
});
