/*
 * Runs the URL providers against a sandbox backend and a fake device whose cookie list shows what
 * a page was given. The first group repeats its cases for each business line, and the second
 * covers what only Tolva does: Spanish, bootstrap, provider search and vendor sign-on. The last
 * test checks placeholder filling alone, without a backend.
 */
import { CoreFeatures } from '@core/features';
import { AddressType, Business, WebviewURLConfig } from '@core/models';
import { marketingIdentity } from '@platform/vendors';
import { AuthURLConfig } from '@sdks/auth/contract';
import { CareURLConfig } from '@sdks/care/contract';
import { ColdStateURLConfig } from '@sdks/coldstate/contract';
import { connect } from '@testing/backend';
import { fakeDevice } from '@testing/platform/device';
import { sandboxForTests } from '@testing/sandbox';

import { GET_OKTA_SESSION_TOKEN } from '../endpoints';
import { TolvaURLProvider } from './TolvaURLProvider';
import { setDynamicUrlParams } from './urlParams';

const sandbox = sandboxForTests();

/**
 * Already names a plan and a brand, so no card prefix is added and a zip code can be.
 */
const SEARCH = 'https://find.example/search?brand=B&alphaprefix=TLV';
const PRIVACY = 'https://www.brevant.example/privacy';

async function signedIn(business: Business, care = { reroRaro: SEARCH as string | undefined }) {
  const app = connect(sandbox.url, business, { externalUrls: { about: { privacy: PRIVACY }, care } });
  await app.signIn(business === Business.TOLVA ? 'tanya.brooks' : 'maria.alvarez');
  // Drops the cookies of the sign-in, so a test sees only those its own steps store.
  fakeDevice.cookies.length = 0;
  return app;
}

describe.each(Object.values(Business))('on the %s line', (business) => {
  test('a portal page that stays open keeps the session', async () => {
    const { provider, urls } = await signedIn(business);
    await urls.resolveUrl(WebviewURLConfig.BENEFITS);
    // Cleared again so that the cookies found below come from the service call and not from
    // opening the page.
    fakeDevice.cookies.length = 0;
    await provider.callService(GET_OKTA_SESSION_TOKEN);
    expect(fakeDevice.cookies).not.toEqual([]);
  });

  test('a portal page gets the session, and its parameters once', async () => {
    const { config, urls } = await signedIn(business);
    const { headers, uri } = await urls.resolveUrl(WebviewURLConfig.BENEFITS, { tab: 'a b' });
    expect(uri.startsWith(config.baseUrl)).toBe(true);
    // The global match returns every occurrence, so a length of one shows that the parameter was
    // not added twice.
    expect(uri.match(/tab=a%20b/g)).toHaveLength(1);
    expect(Object.keys(headers ?? {})).toEqual([business === Business.TOLVA ? 'tolva-token' : 'authorization']);
    // An address has no parent domain to share a cookie with.
    expect(fakeDevice.cookies[0]).toMatchObject({ domain: undefined, path: '/' });
  });

  // The second and third only look like an own host: the known name is the start of a longer host
  // in one and the user part before "@" in the other. The last is a public key.
  test.each([
    'https://vendor.example/a',
    'https://www.tavrin.example.evil.test/',
    'https://www.tavrin.example@evil.test/',
    AuthURLConfig.OKTA_LOGIN,
  ])('%s gets no session', async (target) => {
    const { urls } = await signedIn(business);
    // The parameter is still added without a session. toEqual would also fail on a defined headers
    // field.
    expect(await urls.resolveUrl(target, { a: 1 })).toEqual({ uri: expect.stringMatching(/^https:[^?]+\?a=1$/) });
    expect(fakeDevice.cookies).toEqual([]);
  });

  test.each([ColdStateURLConfig.BABEL_SHEET, ColdStateURLConfig.VISIT_WEBSITE])(
    '%s opens in the system browser at its bare address',
    async (key) => {
      // No sign-in here, since these pages are answered before any session is needed.
      const { headers, uri } = await connect(sandbox.url, business).urls.resolveUrl(key);
      expect(headers).toEqual({ portalUrl: uri });
      expect(uri).not.toContain('?');
    },
  );
});

describe('a Tolva member', () => {
  test('opens a brand’s portal in Spanish with a cookie for its domain, and its public pages without', async () => {
    const { host, urls } = await signedIn(Business.TOLVA);
    host.state.current.appLocale = 'es-US';
    host.enabledFeatures.add(CoreFeatures.SPANISH_SSO);
    // This address is configured as the privacy page, so it stays unchanged even with Spanish
    // switched on.
    expect(await urls.resolveUrl(PRIVACY)).toEqual({ uri: PRIVACY });
    expect((await urls.resolveUrl('https://member.brevant.example/plan')).uri).toBe(
      'https://member.brevant.example/plan?language=es-US',
    );
    // Array matching also checks the length, so the single cookie shows that the privacy page
    // stored none.
    expect(fakeDevice.cookies).toMatchObject([{ name: 'tolva-token', domain: '.brevant.example' }]);
  });

  test('has a bootstrap address also when the marketing identity fails', async () => {
    const { urls } = await signedIn(Business.TOLVA);
    jest.spyOn(marketingIdentity, 'appendVisitorInfo').mockRejectedValueOnce(new Error('down'));
    // The instanceof check narrows the type. For another provider the value would be false and the
    // expectation below would fail.
    const uri = urls instanceof TolvaURLProvider && (await urls.getPortalDeeplinkBootstrapURI());
    expect(uri).toBe(`${sandbox.url}/api/tolva-tx/public/auth/bootstrap`);
  });

  test('searches for a pharmacy near home', async () => {
    const { host, urls } = await signedIn(Business.TOLVA);
    // The leading space and the four extra digits exercise both the trimming and the cut to five.
    host.state.current.memberContext.profile!.addresses = { [AddressType.HOME]: { zipCode: ' 78702-1234' } };
    expect((await urls.resolveUrl(WebviewURLConfig.FIND_PHARMACY)).uri).toContain(`${SEARCH}&zipcode=78702&provtype=`);
  });

  test('searches in the portal where the state has no search of its own', async () => {
    // Without a search link getProviderSearch gives undefined, and the configured portal page is
    // used.
    const { config, urls } = await signedIn(Business.TOLVA, { reroRaro: undefined });
    for (const key of [CareURLConfig.FIND_CARE, WebviewURLConfig.FIND_PHARMACY]) {
      // Replaces only the first underscore, which is enough for a key of two words.
      const page = key.toLowerCase().replace('_', '-');
      expect((await urls.resolveUrl(key)).uri).toContain(`${config.baseUrl}member/${page}`);
    }
  });

  test('takes only the vendor’s sign-on parameters to the vendor', async () => {
    const { urls } = await signedIn(Business.TOLVA);
    // The whole answer is compared, so a token header or an extra parameter would fail the test.
    expect(await urls.resolveUrl(WebviewURLConfig.ASCA_SSO)).toEqual({
      uri: 'https://care.asca.example/sign-on?SAMLResponse=c2FuZGJveA%3D%3D',
    });
  });
});

test('placeholders are filled with encoded values, and stay where there is none', () => {
  // The slash in "../x" is encoded and cannot add a path segment. "constructor" exists on every
  // plain object by inheritance, so it shows that only own properties are used.
  expect(setDynamicUrlParams('https://a.example/{id}/{empty}/{constructor}', { id: '../x', empty: '' })).toBe(
    'https://a.example/..%2Fx/{empty}/{constructor}',
  );
});
