import { withDefaults } from '@context/shared/appConfig';
import { Environment } from '@core/models';

import { isTrustedLink } from './trustedPages';

// The back end also has the pages of the member portal, and credentials may go anywhere below our domains.
const host = {
  getAppConfig: () =>
    withDefaults({ externalUrls: {}, portalOrigin: 'https://member.brand.example' }, Environment.PROD),
  serviceProvider: { callService: jest.fn(), getHosts: () => ['https://www.plan.example/'], isOwnHost: () => true },
};

test.each([
  ['https://www.tavrin.example/plans', true],
  ['https://www.plan.example/member/plans', true],
  ['https://member.brand.example/claims', true],
  ['CONTACT_US_OVERVIEW', true],
  ['https://www.tavrin.example/virtual-care?{name}=key', false],
  ['https://www.tavrin.example/virtual-care?virtualCareSso\tKey=key', false],
  ['https://old-promo.tavrin.example/', false],
  ['https://old-promo.plan.example/', false],
])('a link may show %s in the app: %s', (uri, expected) => expect(isTrustedLink(uri, host)).toBe(expected));
