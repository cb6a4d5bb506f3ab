import { AppUrl } from '@core/models';
import { demoMembers } from '@sandbox/members';

import type { App } from './support/App';
import { switchTo } from './support/family';
import { expect, test } from './support/test';
import { settle } from './tour/checks';

test.use({ reducedMotion: 'reduce' });

/** One line for each screen that shows a member's data. A member without the feature just stays where they are. */
const MEMBER_SCREENS = [
  AppUrl.DASHBOARD,
  AppUrl.BENEFITS_LANDING,
  AppUrl.CARE_GAP,
  AppUrl.CLAIMS_HISTORY,
  AppUrl.SUBMITTED_CLAIMS,
  AppUrl.DOCUMENTS,
  AppUrl.HEALTHPASS,
  AppUrl.IDCARD_LANDING,
  AppUrl.MESSAGE_CENTER_SUMMARY,
  AppUrl.PREVENTIVE_CARE_GUIDE,
];

// Local storage also plays the keychain, whose entries are not plain storage on a phone.
const KEYCHAIN_ENTRY = /^(keychain|secureItems)\//;

function textsOf(username: string) {
  const member = demoMembers.find((candidate) => candidate.username === username);
  if (!member) throw new Error(`${username} is no demo member.`);
  const { address, dependents, email, firstName, hcid, lastName, mbrUid, planName } = member;
  const own = [firstName, hcid, mbrUid];
  const ofDependents = dependents.flatMap((person) => [person.firstName, person.hcid]);
  return { own, household: [...own, ...ofDependents, address.street, email, lastName, planName] };
}

const anyOf = (texts: (string | undefined)[]) => `\\b(${texts.filter(Boolean).join('|')})\\b`;

/** Notes each match that is in the page from now on, also in a label, on a covered screen or for a single frame. */
async function watchFor({ page }: App, pattern: string): Promise<() => Promise<string[]>> {
  const sightings = await page.evaluateHandle((source) => {
    const seen = new Set<string>();
    const look = (node: Node) => {
      const labels = node instanceof Element ? [node, ...node.querySelectorAll('[aria-label]')] : [];
      const texts = labels.map(({ ariaLabel }) => ariaLabel);
      const walker = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
      do texts.push(walker.currentNode.nodeValue);
      while (walker.nextNode());
      for (const text of texts) if (text && new RegExp(source, 'i').test(text)) seen.add(text);
    };
    look(document.body);
    new MutationObserver((changes) => {
      for (const { addedNodes, target, type } of changes) (type === 'childList' ? addedNodes : [target]).forEach(look);
    }).observe(document.body, { attributeFilter: ['aria-label'], characterData: true, childList: true, subtree: true });
    return seen;
  }, pattern);
  return () => sightings.evaluate((seen) => [...seen]);
}

async function openEveryScreen(app: App): Promise<void> {
  await app.menu();
  for (const path of MEMBER_SCREENS) {
    await test.step(path, async () => {
      await app.link(path);
      await settle(app.page);
    });
  }
}

async function expectNotStored({ page }: App, pattern: string): Promise<void> {
  const entries = await page.evaluate(() => [...Object.entries(localStorage), ['cookies', document.cookie]]);
  const plain = entries.map((entry) => entry.join('=')).filter((entry) => !KEYCHAIN_ENTRY.test(entry));
  expect(plain.filter((entry) => new RegExp(pattern, 'i').test(entry))).toEqual([]);
}

for (const [leaving, arriving] of [
  ['maria.alvarez', 'walter.brandt'],
  ['tanya.brooks', 'felix.duarte'],
] as const) {
  test(`nothing of ${leaving} is left after sign-out for ${arriving}`, async ({ app, sandbox }) => {
    test.slow();
    const pattern = anyOf(textsOf(leaving).household);
    await app.signIn(leaving);
    const shownBefore = await watchFor(app, pattern);
    await openEveryScreen(app);
    expect((await shownBefore()).length).toBeGreaterThan(2);

    await app.signOut();
    await expect.poll(() => sandbox.requests('OKTA_LOGOUT')).toMatchObject([{ status: 204 }]);
    await expectNotStored(app, `${pattern}|SMSESSION|tolva-token`);
    const earlier = (await sandbox.requests()).length;
    await app.logInAs(arriving);
    await app.isSignedIn();

    const shownAfter = await watchFor(app, pattern);
    await openEveryScreen(app);
    expect(await shownAfter()).toEqual([]);
    await expectNotStored(app, pattern);
    // A log entry that was written for the last member may still be on its way.
    const requests = (await sandbox.requests()).slice(earlier).filter(({ operations }) => !operations.includes('LOG'));
    expect(JSON.stringify(requests)).not.toMatch(new RegExp(pattern, 'i'));
  });
}

test('nothing of the head of household is left after a switch to a child', async ({ app }) => {
  test.slow();
  const pattern = anyOf(textsOf('tanya.brooks').own);
  await app.signIn('tanya.brooks');
  const shownBefore = await watchFor(app, pattern);
  await openEveryScreen(app);
  expect((await shownBefore()).length).toBeGreaterThan(2);

  await switchTo(app, 'Jaden Brooks');
  const shownAfter = await watchFor(app, pattern);
  await openEveryScreen(app);
  expect(await shownAfter()).toEqual([]);
  await expectNotStored(app, pattern);
});

for (const member of ['maria.alvarez', 'tanya.brooks']) {
  test(`a link with a hostile page runs no script and takes no credential of ${member}`, async ({ app, page }) => {
    const openPage = async (uri: string) => {
      await app.link(`${AppUrl.CONTACT_US}?uri=${encodeURIComponent(uri)}`);
      await settle(page);
    };
    await app.signIn(member);
    await app.menu();

    for (const uri of [
      'javascript:top.document.title="stolen"',
      'data:text/html,<script>top.document.title="stolen"</script>',
      'file:///etc/hosts',
      'https://www.tavrin.example@evil.test/',
    ]) {
      await openPage(uri);
      await expect(app.byId('app.screen.back')).toBeVisible();
      await expect(page.locator('iframe')).toHaveCount(0);
      await app.back();
    }
    await expect(page).not.toHaveTitle('stolen');

    await openPage('https://www.tavrin.example.evil.test/');
    const visits = () => app.sandbox.requests('/web/www.tavrin.example.evil.test');
    await expect.poll(visits).not.toEqual([]);
    // Cookies are not judged here: the sandbox plays every site on one origin.
    const headers = (await visits()).flatMap((request) => Object.keys(request.headers));
    expect(headers.filter((name) => /authorization|token/.test(name))).toEqual([]);
  });
}
