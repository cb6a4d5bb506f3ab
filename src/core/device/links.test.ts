import { permissions } from '@platform/permissions';
import { fakeDevice } from '@testing/platform/device';
import { fakeNavigationHandler } from '@testing/service';

import { AppUrl } from '../models';
import { handleSSONavigation, type ProgramLink } from '../navigation/handleSSONavigation';
import { delay } from '../utils';
import { callPhoneNumber, handleLinkNavigation, openLink, openMailApp, openMap } from './links';
import { checkPermission, PermissionCategories, requestAccessPermission } from './permissions';

const follow = (link: ProgramLink) => () => handleSSONavigation(fakeNavigationHandler(), link);

test.each<[string | undefined, () => unknown]>([
  ['https://example.com', () => handleLinkNavigation('https://example.com')],
  [undefined, () => handleLinkNavigation('tel:911')],
  [undefined, () => openLink('intent://scan').catch(() => {})],
  ['tel:8005550100', () => callPhoneNumber('(800) 555-0100 (TTY: 711)')],
  ['tel:711', () => callPhoneNumber('TTY: 711')],
  ['tel:+18005550100,12', () => callPhoneNumber('+1 800.555.0100 ext. 12')],
  ['tel:18005552273', () => callPhoneNumber('1-800-555-CARE')],
  ['mailto:a@b.test', () => openMailApp('a@b.test')],
  ['mailto:a@b.test?subject=Q%26A', () => openMailApp('a@b.test', [], 'Q&A')],
  [
    'mailto:a@b.test%3Fbcc%3Dx?cc=c@d.test,e%2B1@f.test&subject=Hi',
    () => openMailApp('a@b.test?bcc=x', ['c@d.test', 'e+1@f.test'], 'Hi'),
  ],
  [
    'https://www.google.com/maps/dir/?api=1&destination=1.5%2C-2',
    () => openMap({ latitude: 1.5, longitude: -2 }, { directions: true }),
  ],
  [
    'https://b.test',
    follow({
      ssoType: 'static-link',
      url: 'https://a.test',
      additionalParams: { apiParams: { staticUrl: ' https://b.test ' } },
    }),
  ],
  ['mailto:coach@b.test', follow({ ssoType: 'email-link', additionalParams: { email: 'MAILTO:Coach@b.test' } })],
  [undefined, follow({ ssoType: 'call-link', additionalParams: { phone: 'tel:' } })],
])('case %# opens %s', async (expected, act) => {
  await act();
  await delay(0);
  expect(fakeDevice.openedUrls).toEqual(expected ? [expected] : []);
});

test.each<[ProgramLink, AppUrl, object]>([
  [{ ssoType: 'chat-link', additionalParams: { apiParams: { topic: 'Sleep' } } }, AppUrl.CHATBOT, { livePerson: true }],
  [
    { ssoType: 'sso', ssoSubType: 'larkSso', additionalParams: { displayProgId: 'P1' } },
    AppUrl.LARK_SSO_WEBVIEW,
    { programId: 'P1' },
  ],
  [
    { ssoType: 'sso', ssoSubType: 'other', url: 'https://a.test', additionalParams: { title: 'Coach' } },
    AppUrl.ENGAGEMENT_PROGRAMS_SSO,
    { ssoSubtype: 'other', extraData: { title: 'Coach' }, ssoUrl: 'https://a.test', title: 'Coach' },
  ],
  [
    { ssoType: 'sso', ssoSubType: 'other', url: 'https://a.test' },
    AppUrl.ENGAGEMENT_PROGRAMS_SSO,
    { ssoSubtype: 'other', extraData: {}, ssoUrl: 'https://a.test', title: ' ' },
  ],
])('the program link %j leads to %s', (link, action, params) => {
  const handler = fakeNavigationHandler();
  handleSSONavigation(handler, link);
  expect(handler.linkTo.mock.calls).toEqual([[{ action, params }]]);
});

test('a permission is checked without a prompt, and a prompt that fails counts as a refusal', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const request = jest.spyOn(permissions, 'request').mockRejectedValue(new Error('no window'));
  await expect(checkPermission(PermissionCategories.LOCATION)).resolves.toBe('granted');
  expect(request).not.toHaveBeenCalled();
  await expect(requestAccessPermission(PermissionCategories.LOCATION)).resolves.toBe(false);
});
