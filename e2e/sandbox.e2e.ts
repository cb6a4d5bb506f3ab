/*
 * Tests the sandbox itself: its login with a code and verifier, and the frame it puts round the
 * app in a wide window.
 */
import { createHash } from 'node:crypto';

import { DEMO_PASSWORD } from '@sandbox/members';

import { expect, test } from './support/test';

test('the identity provider checks the password and the verifier', async ({ page, sandbox }) => {
  const verifier = 'v'.repeat(58);
  const client = { client_id: 'tavrin-commercial', redirect_uri: `${sandbox.url}/login/callback` };
  // Sends only the SHA-256 hash of the verifier; the verifier itself follows when the code is
  // redeemed.
  const query = new URLSearchParams({
    ...client,
    response_type: 'code',
    scope: 'openid',
    code_challenge: createHash('sha256').update(verifier).digest('base64url'),
    code_challenge_method: 'S256',
  });
  const logIn = async (password: string) => {
    await page.goto(`/oidc/auth?${query}`);
    await page.getByLabel('Username').fill('maria.alvarez');
    await page.getByLabel('Password').fill(password);
    await page.getByRole('button', { name: 'Log in' }).click();
  };
  // Logs in anew for a code of its own, so the refused exchange cannot use up the code of the good
  // one.
  const redeem = async (codeVerifier: string) => {
    await logIn(DEMO_PASSWORD);
    await page.waitForURL(/\/login\/callback/);
    const code = new URL(page.url()).searchParams.get('code') ?? '';
    const form = { ...client, grant_type: 'authorization_code', code, code_verifier: codeVerifier };
    return (await page.request.post('/oidc/token', { form })).json();
  };

  await logIn('not the password');
  await expect(page.getByRole('alert')).toBeVisible();
  // As long as the right verifier but with another hash, so the mismatch alone is what gets it
  // refused.
  expect(await redeem('w'.repeat(58))).toMatchObject({ error: 'invalid_grant' });
  expect(await redeem(verifier)).toHaveProperty('refresh_token');
});

test('a wide window shows the app in a phone-sized frame', async ({ page }) => {
  // Driven browsers have the whole window to themselves.
  await page.addInitScript(() => Object.defineProperty(navigator, 'webdriver', { value: false }));
  await page.setViewportSize({ width: 1280, height: 900 });
  await page.goto('/');
  await expect(page.frameLocator('iframe').locator('#root')).toHaveCSS('width', '390px');
});
