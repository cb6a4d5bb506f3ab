import { CoreFeatures } from '@core/features';
import { Business, FamilyAccounts, WebviewURLConfig as Url } from '@core/models';
import { SWITCH_FAMILY_ACCOUNT } from '@sdks/familyaccounts/services/endpoints';
import { connect } from '@testing/backend';
import { sandboxForTests } from '@testing/sandbox';

const { DEPENDENT, HEAD_OF_HOUSEHOLD } = FamilyAccounts.MemberType;

const sandbox = sandboxForTests();

test('after a switch to a child, the portal and home are about the child', async () => {
  const { provider, signIn, urls } = connect(sandbox.url, Business.TOLVA);
  await signIn('tanya.brooks');
  async function open(page: string, body?: URLSearchParams): Promise<string> {
    const { headers, uri } = await urls.resolveUrl(page);
    const site = `${sandbox.url}/web/www.tavrin.example/member/`;
    const response = await fetch(uri.replace(/^.*\/member\//, site), { body, headers, method: body ? 'POST' : 'GET' });
    return response.text();
  }
  const flagsAs = async (type: FamilyAccounts.MemberType, hcid?: string) =>
    (await provider.callService(SWITCH_FAMILY_ACCOUNT, { hcid, type })).login?.featureFlags;

  expect(await open(Url.PHARMACY)).toContain('Atorvastatin');
  expect(await flagsAs(DEPENDENT, 'TLV704418266')).not.toContain(CoreFeatures.HAS_ACTIONABLE_PRESCRIPTIONS);
  expect(await open(Url.PHARMACY)).toMatch(/Amoxicillin(?!.*Atorvastatin)/s);

  const profile = await open(Url.PROFILE);
  expect(profile).toMatch(/Jaden Brooks(?!.*tanya\.brooks@)/s);
  const session = /name="session" type="hidden" value="([^"]+)/.exec(profile)?.[1] ?? '';
  const details = {
    city: 'Austin',
    email: '',
    phone: '5125550109',
    state: 'TX',
    street: '9 New Road',
    zipCode: '78702',
  };
  expect(await open(Url.PROFILE, new URLSearchParams({ ...details, session }))).toMatch(/Saved.*9 New Road/s);

  expect(await flagsAs(HEAD_OF_HOUSEHOLD)).toContain(CoreFeatures.HAS_ACTIONABLE_PRESCRIPTIONS);
  expect(await open(Url.PROFILE)).toMatch(/Tanya Brooks.*2204 Pecan Street.*tanya\.brooks@/s);
});
