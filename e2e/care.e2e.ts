/*
 * Checks how members reach care: the care center, virtual visits, the therapy vendor, provider
 * search and the care team. Many of these open as web pages in a frame inside the app, so the
 * tests switch between the app's own controls and `webPage`, which looks into that frame. Requests
 * recorded by the sandbox show what was sent, or that nothing was sent before consent. Changes
 * made inside a framed page, such as a new ZIP code or doctor, are then looked for in the app
 * outside it.
 */
import { settle } from './support/activity';
import type { App } from './support/App';
import { expect, test } from './support/test';

/**
 * Only describes where the frame is and looks it up anew at each use, so it keeps working when
 * another page replaces the first.
 */
const webPage = (app: App) => app.byId('commonui.webview').frameLocator('iframe');

test('the care tab and the menu open the care center, and a plan with cost tools alone opens them', async ({ app }) => {
  await app.signIn('ruth.okafor');
  await app.tab('Care');
  await app.press(/^Find care/);
  await expect(webPage(app).getByRole('heading', { name: 'Know your cost' })).toBeVisible();

  // The tab's entry went straight to the cost tools; the menu leads to the care center, which must
  // not offer virtual care to her.
  await app.menu('Find Care');
  await app.sees('Care Center');
  await app.doesNotSee('Virtual care');
});

test('a virtual visit opens from its card, from its tab and from the menu, and closing it comes back', async ({
  app,
}) => {
  await app.signIn('maria.alvarez');
  await app.tab('Care');
  await app.press(/^Virtual care/);
  // The first pass starts in the care center. The last step of the loop opens the Virtual tab,
  // from which the second pass starts.
  for (const _from of ['the care center', 'the virtual tab']) {
    await app.press(/^Connect now, Urgent/);
    await expect(webPage(app).getByRole('heading', { name: 'Virtual visit' })).toBeVisible();
    await app.press('Close virtual visit');
    await app.sees('Care from wherever you are');
    await app.tab('Virtual');
  }
  await app.menu('Pellora Online');
  await expect(webPage(app).getByRole('heading', { name: 'Virtual visit' })).toBeVisible();
});

test('the therapy vendor is reached only with consent', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', '/virtualcare/hub');
  const connect = () => app.press(/^Connect now, Therapy/);
  await connect();
  await expect(app.control('Continue')).toBeDisabled();
  await app.press('Cancel');
  await app.sees('Care from wherever you are');
  // Opening the consent and cancelling it must not ask for a session: the vendor's details may be
  // requested only after agreement.
  expect(await sandbox.requests('GET_VIRTUAL_CARE_SESSION_DETAILS')).toEqual([]);

  await connect();
  await app.press(/^I agree/);
  await app.press('Continue');
  await expect(webPage(app).getByText('Hello, Maria. You are signed in.')).toBeVisible();
  await app.back();
  await app.sees('Care from wherever you are');
});

test('a representative cannot consent for the member', async ({ app }) => {
  await app.signIn('grace.whitlock', '/virtualcare/hub');
  await app.press(/^Connect now, Therapy/);
  await app.press(/^I agree/);
  // For the member herself, ticking the box enables Continue; here it stays disabled although the
  // box was pressed.
  await expect(app.control('Continue')).toBeDisabled();
});

test('the link on the COVID page opens virtual care', async ({ app }) => {
  await app.signIn('maria.alvarez', '/covid');
  await webPage(app)
    .getByRole('link', { name: /Virtual care/ })
    .click();
  await app.sees('Care from wherever you are');
});

test('a Tolva member searches the plan’s network near home, and visits a doctor in the browser', async ({
  app,
  page,
  sandbox,
}) => {
  async function searchesNear(zipcode: string) {
    await app.tab('Care');
    await app.press(/^Find care/);
    await expect(webPage(app).getByRole('heading')).toBeVisible();
    // Takes the latest search request, so the second call cannot pass on the first one's ZIP code.
    // Waiting for the page's heading first gives that request time to be made.
    expect((await sandbox.requests('/web/findcare.')).at(-1)?.query).toMatchObject({ zipcode });
  }
  await app.signIn('tanya.brooks');
  await searchesNear('78702');

  await app.menu('Profile');
  await webPage(app).getByLabel('ZIP code').fill('33602');
  await webPage(app).getByRole('button', { name: 'Save' }).click();
  await expect(webPage(app).getByRole('status')).toContainText('Saved');
  await app.back();
  // Lets the work started by saving and going back finish, so that the next search uses the new
  // ZIP code.
  await settle(app.page);
  await searchesNear('33602');

  await app.tab('Virtual');
  // The wait for the new window starts together with the press, because a window that opens before
  // the wait would be missed.
  const [visit] = await Promise.all([page.waitForEvent('popup'), app.press(/^Connect now/)]);
  expect(visit.url()).toContain('pellora.example/virtual-visit');
});

test('a Tolva member reaches her doctor and coordinators, and looks for another doctor', async ({ app, sandbox }) => {
  await app.signIn('tanya.brooks');
  // An unreadable coordinator answer must not take the doctor down with it. The 503 further below
  // is a plain failure and offers a retry instead.
  await sandbox.fail({ kind: 'wrongShape', operation: 'GET_CARE_COORDINATOR', times: 1 });
  await app.menu('My Care Team');
  await app.sees(/^Priya Raman/);
  await app.doesNotSee('Rosa Delgado');
  await sandbox.fail({ kind: 'status', operation: 'GET_CARE_COORDINATOR', status: 503, times: 1 });
  await app.menu('My Care Team');
  await app.press(/try again/i);
  await app.press(/^Rosa Delgado.*Main coordinator/);
  await app.press(/^Call/);
  // Accepts both tel: and telprompt:, since either scheme may be used for the call.
  await app.sees(/A phone would now open tel(prompt)?:8005550140/);
  await app.press('Close');
  await app.press(/^Send an email/);
  await app.sees('A phone would now open mailto:rosa.delgado@example.com');
  await app.press('Close');

  await app.back();
  await app.press(/^Priya Raman/);
  // The destination parameter depends on the map service, so either spelling will do.
  expect(await app.openMap(() => app.press(/^Get directions/))).toMatch(/daddr=|destination=/);
  await app.press('Change your doctor');
  await expect(webPage(app).getByRole('heading', { name: /primary care provider/i })).toBeVisible();
});

test('a new Tolva member’s care team begins with the doctor she chooses, whom home then no longer asks for', async ({
  app,
  sandbox,
}) => {
  await sandbox.setFlags('nia.carver', { ORGAN_DONOR_REGISTRY: false });
  await app.signIn('nia.carver');
  await app.sees('Choose Your PCP');
  await app.menu('My Care Team');
  await app.sees("You don't have a care team yet");
  await app.press('Search for a doctor');
  const choice = webPage(app)
    .getByRole('button', { name: /^Choose / })
    .first();
  // The name is read from the button, "Choose " being cut off, so the test does not depend on who
  // is listed first.
  const doctor = (await choice.innerText()).replace('Choose ', '');
  await choice.click();
  // Waits for the confirmation before going back, as leaving earlier could cut off the save.
  await expect(webPage(app).getByText('Your doctor now')).toBeVisible();

  await app.back();
  await app.sees(doctor);
  await app.tab('Home');
  // Proves that home has loaded; only then does the absence of the request to choose a doctor mean
  // anything.
  await app.sees('Get the Most Out of Your Account');
  await app.doesNotSee('Choose Your PCP');
});
