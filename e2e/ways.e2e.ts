/*
 * Checks how the app moves between screens, by presses, tabs, back and links, and what must not
 * happen on the way: no message sent by a link, no question put twice. Each test signs in for
 * itself and then depends on the order of its steps, since the screen left behind is part of what
 * it checks.
 */
import { AppUrl } from '@core/models';

import { settle } from './support/activity';
import { switchTo } from './support/family';
import { expect, test } from './support/test';

test('a claim pressed on the home screen takes the place of the one that was left open', async ({ app }) => {
  await app.signIn('ruth.okafor');
  const claims = app.byId('dashboard.claims.item');
  // Returns the text of the details, so that two claims can be compared without knowing what
  // either holds.
  const openedClaim = async (index: number) => {
    await claims.nth(index).click();
    return app.byId('claims.details').innerText();
  };
  const first = await openedClaim(0);
  await app.tab('Home');
  expect(await openedClaim(1)).not.toBe(first);
});

test('one press opens the pressed tab, and on the lit tab its first screen; back returns to where the way began', async ({
  app,
}) => {
  await app.signIn('maria.alvarez');
  const plans = app.byId('claims.landing.viewPlans');
  const home = app.byId('dashboard.actionItems');
  await app.tab('Claims');
  await plans.click();
  await expect(app.byId('app.screen.title')).toHaveText('Benefits');
  await app.back();
  await expect(plans).toBeVisible();

  // Leaves Benefits open above Claims, so that the later press on Claims has something to clear
  // away.
  await plans.click();
  await app.tab('Home');
  await expect(home).toBeVisible();
  await expect(app.page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();

  await app.tab('Claims');
  await app.pressId('claims.landing.medical');
  await app.link('/benefits/landing');
  await expect(app.byId('app.screen.title')).toHaveText('Benefits');
  // Claims is already lit here, with a plan screen above it, so the press has to lead back to its
  // first screen.
  await app.tab('Claims');
  await expect(plans).toBeVisible();
});

test('a link suggests what to say, however it is written, and never says it', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  // Here the text stands after the "#", and below "%62" is an encoded "b": two spellings of one
  // link.
  await app.link('tavrin://chatbot?x=1#&intentText=Cancel%20my%20plan');
  await app.sees(/I’m your virtual assistant/);
  await settle(app.page);
  await app.link('tavrin://chat%62ot?intentText=Cancel%20my%20plan');
  await settle(app.page);
  const sent = (await sandbox.requests('SEND_MESSAGE')).map(({ body }) => body);
  expect(JSON.stringify(sent)).not.toContain('Cancel my plan');
});

test('a page of our site that the app has no screen for opens in the browser, and a link that the plan lacks says so', async ({
  app,
}) => {
  await app.signIn('maria.alvarez');
  // Waiting begins before the link is followed, or the popup could open unnoticed.
  const page = app.page.waitForEvent('popup');
  await app.link('https://www.tavrin.example/global-care/claims');
  expect((await page).url()).toContain('www.tavrin.example/global-care/claims');

  await app.link('https://www.tavrin.example/member/contact-us');
  await expect(app.byId('app.screen.title')).toHaveText('Contact Us');
  await app.link(AppUrl.CARE_TEAM_SDK);
  await app.sees('Its page is not available for your plan.');
});

test('nobody is asked twice in one login, whoever they look at meanwhile', async ({ app, sandbox }) => {
  await sandbox.setFlags('tanya.brooks', { LERD_POPUP: true });
  await app.signIn('tanya.brooks');
  const question = 'Help us get to know you';
  await app.sees(question);
  await app.press('Not Now');
  await switchTo(app, 'Jaden Brooks');
  await app.press('Not Now');
  await switchTo(app, 'Tanya Brooks');
  // Without this wait the check could pass merely because the question had not appeared yet.
  await settle(app.page);
  await app.doesNotSee(question);
});
