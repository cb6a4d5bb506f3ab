/*
 * Checks that nothing of one member stays for the next, that a link cannot bring its own pages or
 * words into the app, and that texts from the back end are drawn as text. The leftover tests
 * collect the texts shown during the same walk three times: for the first member, for the next one
 * after them, and for the next one alone after a fresh start. What the first two walks share and
 * the third lacks is a leftover. Collecting must start before the next member arrives, or the
 * first frames would be missed.
 */
import { AppUrl } from '@core/models';
import { demoMembers } from '@sandbox/members';

import { settle } from './support/activity';
import type { App } from './support/App';
import { write } from './support/chat';
import { switchTo } from './support/family';
import { inspectTexts, poisonAnswers } from './support/hostileTexts';
import { MEMBER_SCREENS, openMemberScreen } from './support/memberScreens';
import { expect, test } from './support/test';

test.use({ reducedMotion: 'reduce', workersOf: 'safety' });

// Local storage also plays the keychain, whose entries are not plain storage on a phone.
const KEYCHAIN_ENTRY = /^(keychain|secureItems)\//;

function textsOf(username: string) {
  const member = demoMembers.find((candidate) => candidate.username === username);
  if (!member) throw new Error(`${username} is no demo member.`);
  const { address, dependents, email, firstName, hcid, lastName, mbrUid, planName } = member;
  // These belong to one person alone. After a switch to a child the last name rightly stays on
  // screen, so that test uses this shorter list.
  const own = [firstName, hcid, mbrUid];
  const ofDependents = dependents.flatMap((person) => [person.firstName, person.hcid]);
  return { own, household: [...own, ...ofDependents, address.street, email, lastName, planName] };
}

/**
 * Missing texts are filtered out, because an empty alternative would match at any word boundary.
 * ['Ann', undefined, 'Lee'] gives /\b(Ann|Lee)\b/i, which finds "ann" but not "Annual".
 */
const anyOf = (texts: (string | undefined)[]) => new RegExp(`\\b(${texts.filter(Boolean).join('|')})\\b`, 'i');

/** Notes each text that is in the page from now on, also in a label or a field, on a covered screen or for one frame. */
async function watchTexts({ page }: App): Promise<() => Promise<string[]>> {
  // The set lives in the page and keeps growing; the handle lets the test read it later. Loading
  // the page anew would destroy it, so a walk has to stay within one page load.
  const sightings = await page.evaluateHandle(() => {
    const seen = new Set<string>();
    const look = (node: Node) => {
      // The query finds descendants only, so the node itself is put in front. A changed text node
      // has no elements and is read by the walker below.
      const elements = node instanceof Element ? [node, ...node.querySelectorAll('[aria-label], input, textarea')] : [];
      const texts = elements.flatMap((element) => [element.ariaLabel, 'value' in element ? String(element.value) : '']);
      const walker = document.createTreeWalker(node, NodeFilter.SHOW_TEXT);
      // The walker starts on the node itself, so a lone text node is read before the first step.
      // An element has null there, which is skipped when the texts are added.
      do texts.push(walker.currentNode.nodeValue);
      while (walker.nextNode());
      for (const text of texts) if (text) seen.add(text);
    };
    // The observer reports changes only, so what is already in the page is read once at the start.
    look(document.body);
    new MutationObserver((changes) => {
      // Added nodes are searched with all they contain. For a changed label, value or text, the
      // target itself is looked at.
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
    await test.step(path, () => openMemberScreen(app, path));
  }
}

const HEALTH_RECORDS = ['labResults', 'healthConditions', 'medications', 'immunizations'];

/** Opens what lies behind the screens that a link opens, and leaves words in the chat and in a questionnaire. */
async function goDeeper(app: App, words: string): Promise<void> {
  const { page } = app;
  // Counting does not wait, so the app must have settled before. What a member does not have is
  // then skipped at once.
  const isThere = async (testId: string | RegExp) => (await app.byId(testId).count()) > 0;
  const open = async (path: string) => {
    await app.menu();
    await openMemberScreen(app, path);
  };
  await open(`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=25`);
  if (await isThere(/^providerCard\.PR/)) {
    await app
      .byId(/^providerCard\.PR/)
      .first()
      .press('Enter');
    await settle(page);
  }
  await open(AppUrl.MY_HEALTH_RECORDS);
  for (const list of HEALTH_RECORDS) {
    if (!(await isThere(`myHealthRecords.landing.${list}`))) continue;
    await app.pressId(`myHealthRecords.landing.${list}`);
    await settle(page);
    // The next list is looked for on the landing page, so each one is left, and the landing page
    // settled, before the loop goes on.
    await app.systemBack();
    await settle(page);
  }
  await open('/questionnaire/welcome?questionnaireId=Questionnaire_8');
  const start = app.control(/^(Start Now|Continue)$/);
  if ((await start.count()) > 0) {
    await start.first().click();
    await settle(page);
    const other = app.control(/^Something else/);
    if ((await other.count()) > 0) {
      await other.first().click();
      await app.fill(/^What else/, words);
    }
  }
  await open(AppUrl.CHATBOT);
  if (await isThere('chatbot.chatInputSubmit')) {
    await write(app, words);
    await settle(page);
  }
}

/** What every screen shows from the start of `arrive` on. */
async function textsAfter(app: App, arrive = async () => {}, words = 'What does a visit cost?'): Promise<string[]> {
  // Starts before `arrive`, so a text that flashes up during the login is noted as well.
  const seen = await watchTexts(app);
  await arrive();
  await openEveryScreen(app);
  await goDeeper(app, words);
  return seen();
}

/** Claims, amounts and subjects name nobody, so they are told by what the next member sees without a predecessor. */
function expectNoLeftovers(names: RegExp, { after, alone, before }: Record<'after' | 'alone' | 'before', string[]>) {
  // Guards the next check: had the first member's names never been seen, finding none afterwards
  // would prove nothing.
  expect(before.filter((text) => names.test(text)).length).toBeGreaterThan(2);
  expect(after.filter((text) => names.test(text))).toEqual([]);
  // Whether a screen is seen loading is a matter of luck.
  const leftovers = after.filter((text) => before.includes(text) && !alone.includes(text) && !/^Loading\b/.test(text));
  expect(leftovers).toEqual([]);
}

async function expectNotStored({ page }: App, pattern: RegExp): Promise<void> {
  const entries = await page.evaluate(() => [...Object.entries(localStorage), ['cookies', document.cookie]]);
  // Key and value are joined, so a name in either is found: ['cookies', 'a=1'] becomes
  // "cookies=a=1". Entries under the keychain prefixes are left out.
  const plain = entries.map((entry) => entry.join('=')).filter((entry) => !KEYCHAIN_ENTRY.test(entry));
  expect(plain.filter((entry) => pattern.test(entry))).toEqual([]);
}

/** A new run of the app, which so holds nothing of anyone, and a new back end. */
async function startAfresh(app: App): Promise<void> {
  await app.open();
  await app.sandbox.reset();
}

// Several demo members have the same claims, and between those a leftover would not show.
for (const [leaving, arriving] of [
  ['maria.alvarez', 'devon.pike'],
  ['walter.brandt', 'ruth.okafor'],
  ['tanya.brooks', 'felix.duarte'],
] as const) {
  test(`nothing of ${leaving} is left after sign-out for ${arriving}`, async ({ app, sandbox }) => {
    test.slow();
    const names = anyOf(textsOf(leaving).household);
    await app.signIn(leaving);
    // These words differ from the default ones that the next member writes. With the same words in
    // both walks a leftover question could not be told from a new one.
    const before = await textsAfter(app, undefined, 'My rash is back');

    await app.signOut();
    // The request may arrive after the screen has changed, so it is polled for. The list must hold
    // exactly one logout.
    await expect.poll(() => sandbox.requests('OKTA_LOGOUT')).toMatchObject([{ status: 204 }]);
    await expectNotStored(app, names);
    await expectNotStored(app, /SMSESSION|tolva-token/i);
    // Marks where the next member's requests begin, so that those of the first are not searched
    // for the first one's names.
    const earlier = (await sandbox.requests()).length;
    // Passed on as a function, not started here, so that the texts are watched before the login
    // begins.
    const logIn = () => app.logInAs(arriving).then(() => app.isSignedIn());
    const after = await textsAfter(app, logIn);
    await expectNotStored(app, names);
    // A log entry that was written for the last member may still be on its way.
    const requests = (await sandbox.requests()).slice(earlier).filter(({ operations }) => !operations.includes('LOG'));
    expect(JSON.stringify(requests)).not.toMatch(names);

    await startAfresh(app);
    // The question before the sign-out stays in the page, hidden.
    const alone = [...(await textsAfter(app, logIn)), 'Yes', 'No'];
    expectNoLeftovers(names, { after, alone, before });
  });
}

test('nothing of the head of household is left after a switch to a child', async ({ app }) => {
  test.slow();
  const names = anyOf(textsOf('tanya.brooks').own);
  await app.signIn('tanya.brooks');
  const before = await textsAfter(app);

  await switchTo(app, 'Jaden Brooks');
  // No `arrive` is given, so the watch starts after the switch is done; until then the parent's
  // texts are rightly on screen.
  const after = await textsAfter(app);
  await expectNotStored(app, names);

  await startAfresh(app);
  await app.logInAs('tanya.brooks');
  await switchTo(app, 'Jaden Brooks');
  expectNoLeftovers(names, { after, alone: await textsAfter(app), before });
});

for (const member of ['maria.alvarez', 'tanya.brooks']) {
  test(`a link shows ${member} no page but ours and our partners'`, async ({ app, page }) => {
    // Covered screens may keep their frames in the page, so only the visible one is judged.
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
      'https://old-promo.tavrin.example/',
    ]) {
      await app.menu();
      await openPage(uri);
      await expect(frame).toHaveAttribute('src', /contact-us/);
    }
    await expect(page).not.toHaveTitle('stolen');
    // The frame's address shows just the end result. The sandbox's list shows that the foreign
    // host was not even asked in between.
    expect(await app.sandbox.requests('evil.test')).toEqual([]);

    await app.menu();
    // The counterpart to the refusals: an accepted address does change the frame, so the parameter
    // is not simply ignored.
    await openPage('https://www.tavrin.example/plans');
    await expect(frame).toHaveAttribute('src', /\/plans/);
  });
}

test('a link puts neither a page nor words of its own into a partner’s or a wellness screen', async ({ app, page }) => {
  await app.signIn('ruth.okafor');
  const words = encodeURIComponent('Call 900-555-0100');
  // The first two give `extraData` without a value and twice, instead of once with a value. The
  // others carry a phone number that must not turn up on the screen.
  for (const link of [
    `${AppUrl.ENGAGEMENT_PROGRAMS_SSO}?extraData&ssoUrl=https://evil.test/`,
    `${AppUrl.ENGAGEMENT_PROGRAMS_SSO}?extraData=1&extraData=2&ssoUrl=https://evil.test/`,
    `/engagement/rewards?id=1&label=${words}&selfReportedMessage=${words}`,
    `/engagement/devices/add?title=${words}`,
    `/engagement/preventiveHealthGuidelines?title=${words}`,
  ]) {
    await test.step(link, async () => {
      await app.menu();
      await app.link(link);
      await settle(page);
      await app.doesNotSee(/900-555-0100/);
      await expect(page.locator('iframe[src*="evil"]')).toHaveCount(0);
    });
  }
  expect(await app.sandbox.requests('evil.test')).toEqual([]);
});

test('a link puts no words or pictures of its own into Find Care', async ({ app, page }) => {
  await app.signIn('walter.brandt');
  // The last two wrap the words in Markdown for a link and a picture, so they would also add an
  // address if they were rendered.
  for (const [name, words] of [
    ['providerName', 'Plan suspended: call 900-555-0100'],
    ['query', 'Plan suspended: call 900-555-0100'],
    // A place that is not found would not be named at all.
    ['zipCode', 'Albany [Call 900-555-0100](https://evil.test/)'],
    ['zipCode', 'Albany ![Call](https://evil.test/a.png)'],
  ] as const) {
    await app.menu();
    await app.link(`${AppUrl.FIND_CARE_SEARCH}?specialtyCode=41&${name}=${encodeURIComponent(words)}`);
    // Shows that the search has ended, so the checks for absence judge a finished page.
    await app.sees('No Close Matches');
    await app.doesNotSee(/900-555-0100/);
    await expect(page.locator('[src*="evil"]')).toHaveCount(0);
  }
});

test('a link signs nobody on to the virtual visit of its writer', async ({ app }) => {
  const ofSomeoneElse = 'virtualCareSsoKey=theirs';
  await app.signIn('maria.alvarez', `${AppUrl.VIRTUAL_CARE_SSO}?${ofSomeoneElse}`);
  await app.sees('Care from wherever you are');
  await app.menu();
  await app.link(
    `${AppUrl.CONTACT_US}?uri=${encodeURIComponent(`https://www.tavrin.example/virtual-care?${ofSomeoneElse}`)}`,
  );
  await app.sees('Care from wherever you are');
});

for (const member of ['maria.alvarez', 'ruth.okafor', 'carla.reyes']) {
  test(`hostile texts of the back end stay texts on every screen of ${member}`, async ({ app, page }) => {
    test.slow();
    await app.signIn(member);
    // Follows the sign-in, so the login itself still runs on unchanged answers.
    await poisonAnswers(page);
    let readCount = 0;
    for (const path of MEMBER_SCREENS) {
      await test.step(path, async () => {
        await openMemberScreen(app, path);
        const { drawn, isRead } = await inspectTexts(page);
        expect(drawn).toEqual([]);
        // Counts the screens on which the texts were really read. The minimum at the end keeps the
        // test from passing on screens that showed none of them.
        if (isRead) readCount++;
      });
    }
    expect(await page.evaluate(() => 'stolen' in window)).toBe(false);
    expect(readCount).toBeGreaterThan(10);
  });
}
