import { isAllowedLink, isOwnHost, maskSecrets, safeFileName } from '.';
import { ServiceError } from '../errors';

test.each([
  ['https://api.example.com/letters', true],
  ['HTTPS://API.example.com:443', true],
  ['https://member.portal.test/a@b', true],
  ['http://127.0.0.1:4000/x', true],
  ['http://127.0.0.1:4001/x', false],
  ['http://api.example.com/', false],
  ['http://member.portal.test/', false],
  ['https://evilportal.test/', false],
  ['https://api.example.com.evil.test/', false],
  ['https://api.example.com@evil.test/', false],
  ['https://api.example.com\\@evil.test/', false],
  ['https://evil.test/#.portal.test', false],
  ['https://evil.test\\.portal.test/', false],
  ['https://evil.test?.portal.test', false],
  ['https://portal.test\t.evil.test/', false],
  ['https://portal.test:8443/', false],
  ['https:///portal.test', false],
  ['blob:https://portal.test/1', false],
  ['/letters', false],
])('%s is one of our hosts: %s', (url, expected) => {
  expect(isOwnHost(url, ['https://api.example.com/v1/', 'http://127.0.0.1:4000', 'portal.test', ''])).toBe(expected);
});

test.each([
  ['tel:5551234567', true],
  ['HTTPS://example.com', true],
  ['javascript:alert(1)', false],
  ['JaVaScRiPt://https://example.com/%0Aalert(1)', false],
  ['java\nscript:alert(1)', false],
  ['\u0001javascript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['blob:https://example.com/1', false],
  ['content://contacts/people', false],
  ['intent://scan#Intent;end', false],
  ['file:///etc/hosts', false],
  ['//example.com', false],
])('%s may be opened: %s', (url, expected) => expect(isAllowedLink(url)).toBe(expected));

test.each([
  ['Explicación de beneficios.pdf', 'Explicación de beneficios.pdf'],
  ['EOB 03/05/2024.pdf', 'EOB 03_05_2024.pdf'],
  ['../../shared_prefs/app.xml', 'shared_prefs_app.xml'],
  ['..\\a%2F\u0000\u202Eb', 'a_2F__b'],
  ['..', 'document'],
  [`${'a'.repeat(300)}.pdf`, `${'a'.repeat(60)}.pdf`],
])('the file name %j becomes %j', (name, expected) => expect(safeFileName(name)).toBe(expected));

describe('masking for logs', () => {
  test.each<unknown>([
    { headers: { Authorization: 's3cr3t', 'Set-Cookie': ['s3cr3t'], 'tolva-token': 's3cr3t', 'x-reset-id': 's3cr3t' } },
    new Headers({ 'x-clientauth': 's3cr3t' }),
    { body: { newPassword: 's3cr3t', questions: [{ answer: 's3cr3t' }], otp: 's3cr3t', code_verifier: 's3cr3t' } },
    { bodyString: '{"user":{"refresh_token":"s3cr3t"}}' },
    'failed with {"id":1,"password":"a\\"s3cr3t',
    'https://app.test/callback?state=1&code=s3cr3t#id_token=s3cr3t',
    [{ name: 'password', value: 's3cr3t' }],
    { activationCd: 's3cr3t' },
    '{"dob":"1991-06-17","memberId":"s3cr3t"}',
    new Error('refused', { cause: new ServiceError({ message: 'Bearer s3cr3t', resetToken: 's3cr3t' }) }),
  ])('hides the secret in case %#', (entry) => {
    const logged = JSON.stringify(maskSecrets(entry));
    expect(logged).toContain('***');
    expect(logged).not.toContain('s3cr3t');
  });

  test('tells a one-time code from an error code, and keeps what explains a failure', () => {
    const kept = { code: 'NOT_FOUND', status: 404, zipCode: '30301', hasToken: true, url: '/letters?page=2' };
    expect(maskSecrets(kept)).toEqual(kept);
    expect(maskSecrets({ code: 'engage.installation.404' })).toEqual({ code: 'engage.installation.404' });
    expect(maskSecrets({ code: '482913' })).toEqual({ code: '***' });
  });

  test('leaves its input alone and survives a cycle', () => {
    const entry: Record<string, unknown> = { password: 's3cr3t' };
    entry.self = entry;
    expect(maskSecrets(entry)).toEqual({ password: '***', self: '[circular]' });
    expect(entry.password).toBe('s3cr3t');
  });
});
