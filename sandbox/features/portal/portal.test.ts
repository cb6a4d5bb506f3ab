/*
 * Tests the portal's pages over HTTP against a running sandbox, with the same addresses that the
 * app would open. Each test signs in through visit, whose open function fetches a page or posts a
 * form and returns the HTML as text. Forms need the session value of a page fetched earlier, so a
 * test reads a page first, takes the value with sessionIn and then posts. The family test also
 * calls the app's services, to check that app and portal agree on whom they are about.
 */
import { webviewPages } from '@app/browser/webviewConfig';
import { CoreFeatures } from '@core/features';
import { Business, FamilyAccounts, WebviewURLConfig as Url } from '@core/models';
import { SWITCH_FAMILY_ACCOUNT } from '@sdks/familyaccounts/services/endpoints';
import { GET_QUESTIONNAIRES } from '@sdks/myhealthdashboard/services/questionnaires/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const { DEPENDENT, HEAD_OF_HOUSEHOLD } = FamilyAccounts.MemberType;

const sandbox = sandboxForTests();

/**
 * Relies on the hidden field having its attributes in exactly this order. A page without the field
 * gives an empty string.
 */
const sessionIn = (page: string) => /name="session" type="hidden" value="([^"]+)/.exec(page)?.[1] ?? '';

async function visit(username: string, business = Business.TOLVA) {
  const { provider, signIn, urls } = connect(sandbox.url, business);
  await signIn(username);
  // A body turns the request into a POST, and fetch sends URLSearchParams as an ordinary form. The
  // status is not looked at, so a refusal shows up only as text that fails to match.
  async function open(page: string, body?: URLSearchParams): Promise<string> {
    const { headers, uri } = await urls.resolveUrl(page);
    const site = `${sandbox.url}/web/www.tavrin.example/member/`;
    // Everything up to and including the last `/member/` is swapped for the sandbox's own address,
    // while the path and query after it stay. An address without that part would be fetched
    // unchanged, which is why the first test filters for it.
    const response = await fetch(uri.replace(/^.*\/member\//, site), { body, headers, method: body ? 'POST' : 'GET' });
    return response.text();
  }
  return { open, provider, urls };
}

test('every portal page that is a screen of the app has something to show, and its phone numbers can be called', async () => {
  const { open, urls } = await visit('maria.alvarez', Business.COMMERCIAL);
  const addresses = await Promise.all(
    webviewPages.map(async ([, , page]) => ({ page, ...(await urls.resolveUrl(page)) })),
  );
  const pages = addresses.filter(({ uri }) => uri.includes('/member/'));
  const texts = await Promise.all(pages.map(async ({ page }) => ({ page, text: await open(page) })));
  // Without this, an empty list of pages would pass both checks below.
  expect(texts.length).toBeGreaterThan(20);
  expect(texts.filter(({ text }) => text.includes('stands in for')).map(({ page }) => page)).toEqual([]);
  // Links to phone numbers are cut out first, so any number still found is plain text. The lazy
  // match ends at the nearest closing tag and keeps whatever stands between two links. The page's
  // name goes in front so that a failure tells where it is.
  const withoutLinks = texts.map(({ page, text }) => `${page}: ${text.replaceAll(/<a href="tel:.*?<\/a>/gs, '')}`);
  expect(withoutLinks.filter((text) => /\d{3}-\d{3}-\d{4}/.test(text))).toEqual([]);
});

test('an invitation that was put off can be answered in the portal', async () => {
  const { open } = await visit('dylan.brooks');
  const answer = (access: string, session: string) => open(Url.MANAGE_ACCESS, new URLSearchParams({ access, session }));
  const asked = await open(Url.MANAGE_ACCESS);
  expect(asked).toContain('Tanya Brooks would like to see');
  // Each answer uses the session value from the page before it, as a browser would.
  const allowed = await answer('APPROVED', sessionIn(asked));
  expect(allowed).toContain('Tanya Brooks can see');
  expect(await answer('REVOKED', sessionIn(allowed))).toContain('given nobody access');
});

test('after a switch to a child, the portal and home are about the child', async () => {
  const { open, provider } = await visit('tanya.brooks');
  // Switches the account and returns the flags of the new login in one step, so the order of these
  // calls decides whom the later pages are about.
  const flagsAs = async (type: FamilyAccounts.MemberType, hcid: string) =>
    (await provider.callService(SWITCH_FAMILY_ACCOUNT, { hcid, type })).login?.featureFlags;

  expect(await open(Url.PHARMACY)).toContain('Atorvastatin');
  expect(await flagsAs(DEPENDENT, 'TLV704418266')).not.toContain(CoreFeatures.HAS_ACTIONABLE_PRESCRIPTIONS);
  // The `s` flag lets the lookahead search across line breaks through the rest of the page.
  expect(await open(Url.PHARMACY)).toMatch(/Amoxicillin(?!.*Atorvastatin)/s);

  // Only Tanya has been in the hospital.
  const { questionnaires } = await provider.callService(GET_QUESTIONNAIRES.setParams({ mbrUid: 't1002' }));
  expect(questionnaires).toHaveLength(1);

  const profile = await open(Url.PROFILE);
  expect(profile).toMatch(/Jaden Brooks(?!.*tanya\.brooks@)/s);
  // The empty email is deliberate input: the portal's form accepts it as no address.
  const details = {
    city: 'Austin',
    email: '',
    phone: '5125550109',
    state: 'TX',
    street: '9 New Road',
    zipCode: '78702',
  };
  expect(await open(Url.PROFILE, new URLSearchParams({ ...details, session: sessionIn(profile) }))).toMatch(
    /Saved.*9 New Road/s,
  );

  expect(await flagsAs(HEAD_OF_HOUSEHOLD, 'TLV704418265')).toContain(CoreFeatures.HAS_ACTIONABLE_PRESCRIPTIONS);
  // Tanya's street and email are still her own, which shows that the change saved for Jaden did
  // not touch her details.
  expect(await open(Url.PROFILE)).toMatch(/Tanya Brooks.*2204 Pecan Street.*tanya\.brooks@/s);
});

// The two members differ in when the choice takes effect: from a date for one, at once for the
// other.
test.each([
  ['tanya.brooks', /^Your doctor from \d/],
  ['nia.carver', /^Your doctor now/],
])('%s chooses a doctor, who takes over from the present one with the next month', async (username, expected) => {
  const { open } = await visit(username);
  const offer = await open(Url.PRIMARY_CARE_PROVIDER);
  // Takes the first doctor on offer, with the id from the button's value and the name from its
  // label. The name must end in a word character, which leaves out trailing space.
  const [, doctor = '', name = ''] = /value="(\w+)">\s*Choose ([\w ]+\w)/.exec(offer) ?? [];
  // Returns the text right after the doctor's name, where `^` in the expected patterns can anchor.
  // If the name is not on the page the result is undefined and the match fails.
  const describe = (page: string) => page.split(`<strong>${name}</strong><span class="quiet">`)[1];
  const body = new URLSearchParams({ doctor, session: sessionIn(offer) });
  expect(describe(await open(Url.PRIMARY_CARE_PROVIDER, body))).toMatch(expected);
  // Loading the page afresh proves that the choice was stored and not just echoed in the answer to
  // the form.
  expect(describe(await open(Url.PRIMARY_CARE_PROVIDER))).toMatch(expected);
});
