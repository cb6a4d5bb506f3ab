import { mapLegacyVeltraceParams } from '../routers/mapLegacyVeltraceParams';
import { extractAppPath, parseUrl, withoutQueryValues } from './appPath';
import { restrictLink } from './restrictLink';
import { getWebLinkFromShortSmDeepLink, isShortSmDeepLink } from './shortLinks';
import { getAppUrlFromUniversalDeepLink } from './universalLinks';

test.each([
  ['tavrin://claims?id=1', '/claims?id=1'],
  ['https://app.example/short/cl', '/short/cl'],
  ['/idcard/landing', '/idcard/landing'],
  ['tavrin://claims//landing/?id=a/', '/claims/landing?id=a/'],
  ['tavrin://', '/'],
  ['tavrin://chatbot?x=1#&intentText=Cancel', '/chatbot?x=1'],
  ['tavrin://chat%62ot?x=%62', '/chatbot?x=%62'],
  ['/chat%2562ot', '/chat%2562ot'],
  ['/chat%%362ot', '/chat%%362ot'],
  ['https://app.example.evil.test/claims', undefined],
  ['https://app.example@evil.test/claims', undefined],
  ['//evil.test/claims', undefined],
  ['other://claims', undefined],
])('the app path of %s is %s', (url, path) => {
  expect(extractAppPath(['tavrin://', 'https://app.example'], url)).toBe(path);
});

test.each([
  ['/short/cl/?claimId=9', '/claims/history?claimId=9'],
  ['short/cl', '/claims/history'],
  ['/short/cl?a=1&a=x%26y', '/claims/history?a=1&a=x%26y'],
  ['/Short/CL', undefined],
  ['/short/cl//', undefined],
])('the universal link %s opens %s', (link, appUrl) => expect(getAppUrlFromUniversalDeepLink(link)).toBe(appUrl));

test.each([
  ['/SHORT/SM?id=7', true],
  ['/short/sm', false],
  ['/short/sm?id=', false],
  ['short/sm?id=7', false],
])('%s is a short link: %s', (link, expected) => expect(isShortSmDeepLink(link)).toBe(expected));

test.each([
  ['/chatbot?intentText=Cancel%20my%20plan', '/chatbot?draft=Cancel%20my%20plan'],
  ['/Chatbot?livePerson=true&initial%51uery=Cancel', '/Chatbot?livePerson=true&draft=Cancel'],
  ['/chatbot?livePerson=true&topic=Cancel&topicCode=X&reason=Cancel', '/chatbot?livePerson=true'],
  ['/chatbot?topic=Dental%20Services&topicCode=WA', '/chatbot?topic=Dental%20Services&topicCode=WA'],
  ['/claims/details?claimNumber=1', '/claims/details?claimNumber=1'],
  ['/findcare/search?providerTypeCode=U&query=Call%20900', '/findcare/search?providerTypeCode=U'],
  ['/VirtualCare/sso?virtualCareSsoKey=theirs', '/virtualcare/hub'],
  ['/contactus?uri=VIRTUAL_CARE_SSO_REDIRECT&virtualcaressokey=theirs', '/virtualcare/hub'],
  [
    '/contactus?uri=https%3A%2F%2Fwww.tavrin.example%2Fvirtual-care%3FvirtualCareSso%254bey%3Dtheirs',
    '/virtualcare/hub',
  ],
  ['/contactus?uri=LARK_APP_LINK&sid=theirs', '/contactus?sid=theirs'],
  ['/contactus?uri=https%3A%2F%2Fwww.tavrin.example%2Fcoach%3Fsid%3Dtheirs', '/contactus'],
  ['/chatbot?intentText=Cancel&uri=x&sid=x', '/chatbot?draft=Cancel'],
  ['/profile?sid=campaign', '/profile?sid=campaign'],
  ['/virtualcare/sso', '/virtualcare/sso'],
])('a link neither speaks for the member nor in our name, and signs nobody on: %s', (link, url) =>
  expect(restrictLink(link)).toBe(url),
);

test('a short link prefers the app URL, and is not looked up with two ids', async () => {
  const service = { getShortSmDeepLink: async () => ({ appUrl: '/profile', deeplinkUrl: '/member/claims' }) };
  expect(await getWebLinkFromShortSmDeepLink('/short/sm?id=1', service)).toBe('/profile');
  expect(await getWebLinkFromShortSmDeepLink('/short/sm?id=1&id=2', service)).toBeUndefined();
});

test('a link is logged without the values of its query or its fragment', () => {
  expect(withoutQueryValues('tavrin://claims?token=secret&id=7#code=1')).toBe('tavrin://claims?token&id');
});

test.each([
  ['pcpid=5', { pcpId: '5', providerTypeCodes: ['P', 'G'] }],
  ['provtype=d|x', { providerTypeCodes: ['D'] }],
  ['pcponly=t&isvirtual=TRUE', { pcpOnly: false, virtualOnly: false }],
  ['zipCode=&zip=95814&latitude=1', { zipCode: '95814' }],
  ['languages=en,es&provname=Lee', { languages: ['en', 'es'] }],
])('the old finder query %s', (query, params) => {
  expect(mapLegacyVeltraceParams(parseUrl(`/providerfinder?${query}`), new Set(['CHATBOT']))).toEqual(params);
});
