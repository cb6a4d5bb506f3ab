import { AppUrl } from '@core/models';
import { demoMembers } from '@sandbox/members';

import { settle } from './support/activity';
import type { App } from './support/App';
import { switchTo } from './support/family';
import { MEMBER_SCREENS } from './support/memberScreens';
import { expect, test } from './support/test';

test.use({ reducedMotion: 'reduce' });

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

const anyOf = (texts: (string | undefined)[]) => new RegExp(`\\b(${texts.filter(Boolean).join('|')})\\b`, 'i');

/** Notes each text that is in the page from now on, also in a label or a field, on a covered screen or for one frame. */
async function watchTexts({ page }: App): Promise<() => Promise<string[]>> {
  const sightings = await page.evaluateHandle(() => {
    const seen = new Set<string>();
    const look = (node: Node) => {
      const elements = node instanceof Element ? [node, ...node.querySelectorAll('[aria-label], input, textarea')] : [];
      const texts = elements.flatMap((element) => [element.ariaLabel, 'value' in element ? String(element.value) : '']);
      const walker = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
      do texts.push(walker.currentNode.nodeValue);
      while (walker.nextNode());
      for (const text of texts) if (text) seen.add(text);
    };
    look(document.body);
    new MutationObserver((changes) => {
      for (const { addedNodes, target, type } of changes) (type === 'childList' ? addedNodes : [target]).forEach(look);
    }).observe(document.body, {
      attributeFilter: ['aria-label', 'value'],
      characterData: true,
      childList: true,
      subtree: true,
    });
    return seen;
  });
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

/** What every screen shows from the start of `arrive` on. */
async function textsAfter(app: App, arrive = async () => {}): Promise<string[]> {
  const seen = await watchTexts(app);
  await arrive();
  await openEveryScreen(app);
  return seen();
}

/** Claims, amounts and subjects name nobody, so they are told by what the next member sees without a predecessor. */
function expectNoLeftovers(names: RegExp, { after, alone, before }: Record<'after' | 'alone' | 'before', string[]>) {
  expect(before.filter((text) => names.test(text)).length).toBeGreaterThan(2);
  expect(after.filter((text) => names.test(text))).toEqual([]);
  expect(after.filter((text) => before.includes(text) && !alone.includes(text))).toEqual([]);
}

async function expectNotStored({ page }: App, pattern: RegExp): Promise<void> {
  const entries = await page.evaluate(() => [...Object.entries(localStorage), ['cookies', document.cookie]]);
  const plain = entries.map((entry) => entry.join('=')).filter((entry) => !KEYCHAIN_ENTRY.test(entry));
  expect(plain.filter((entry) => pattern.test(entry))).toEqual([]);
}

/** A new run of the app, which so holds nothing of anyone, and a new back end. */
async function startAfresh(app: App): Promise<void> {
  // A press can miss while the login screen's entry animation moves its controls.
  await app.page.emulateMedia({ reducedMotion: 'reduce' });
  await app.open();
  await app.sandbox.reset();
}

// Several demo members have the same claims, and between those a leftover would not show.
for (const [leaving, arriving] of [
  ['maria.alvarez', 'devon.pike'],
  ['tanya.brooks', 'felix.duarte'],
] as const) {
  test(`nothing of ${leaving} is left after sign-out for ${arriving}`, async ({ app, sandbox }) => {
    test.slow();
    const names = anyOf(textsOf(leaving).household);
    await app.signIn(leaving);
    const before = await textsAfter(app);

    await app.signOut();
    await expect.poll(() => sandbox.requests('OKTA_LOGOUT')).toMatchObject([{ status: 204 }]);
    await expectNotStored(app, names);
    await expectNotStored(app, /SMSESSION|tolva-token/i);
    const earlier = (await sandbox.requests()).length;
    const logIn = () => app.logInAs(arriving).then(() => app.isSignedIn());
    const after = await textsAfter(app, logIn);
    await expectNotStored(app, names);
    // A log entry that was written for the last member may still be on its way.
    const requests = (await sandbox.requests()).slice(earlier).filter(({ operations }) => !operations.includes('LOG'));
    expect(JSON.stringify(requests)).not.toMatch(names);

    await startAfresh(app);
    expectNoLeftovers(names, { after, alone: await textsAfter(app, logIn), before });
  });
}

test('nothing of the head of household is left after a switch to a child', async ({ app }) => {
  test.slow();
  const names = anyOf(textsOf('tanya.brooks').own);
  await app.signIn('tanya.brooks');
  const before = await textsAfter(app);

  await switchTo(app, 'Jaden Brooks');
  const after = await textsAfter(app);
  await expectNotStored(app, names);

  await startAfresh(app);
  await app.logInAs('tanya.brooks');
  await switchTo(app, 'Jaden Brooks');
  expectNoLeftovers(names, { after, alone: await textsAfter(app), before });
});

for (const member of ['maria.alvarez', 'tanya.brooks']) {
  test(`a link shows ${member} no page but ours and our partners'`, async ({ app, page }) => {
    const frame = page.locator('iframe').filter({ visible: true });
    const openPage = (uri: string) => app.link(`${AppUrl.CONTACT_US}?uri=${encodeURIComponent(uri)}`);
    await app.signIn(member, `${AppUrl.CONTACT_US}?uri=${encodeURIComponent('https://evil.test/')}`);
    await expect(frame).toHaveAttribute('src', /contact-us/);

    for (const uri of [
      'javascript:top.document.title="stolen"',
      'data:text/html,<script>top.document.title="stolen"</script>',
      'file:///etc/hosts',
      'https://www.tavrin.example@evil.test/',
      'https://www.tavrin.example.evil.test/',
      '{host}.evil.test/',
    ]) {
      await app.menu();
      await openPage(uri);
      await expect(frame).toHaveAttribute('src', /contact-us/);
    }
    await expect(page).not.toHaveTitle('stolen');
    expect(await app.sandbox.requests('evil.test')).toEqual([]);

    await app.menu();
    await openPage('https://www.tavrin.example/plans');
    await expect(frame).toHaveAttribute('src', /\/plans/);
  });
}
