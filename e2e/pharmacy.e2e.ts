/*
 * Opens the pharmacy tab as each of two members, and checks the heading in the visible frame and
 * the session cookie on the last request that the sandbox lists under `/web/`.
 */
import { expect, test } from './support/test';

for (const [member, session] of [
  ['maria.alvarez', 'SMSESSION='],
  ['tanya.brooks', 'tolva-token='],
] as const) {
  test(`the pharmacy tab opens its page signed on, for ${member}`, async ({ app, sandbox }) => {
    await app.signIn(member);
    await app.tab('Pharmacy');
    const site = app.page.locator('iframe').filter({ visible: true }).contentFrame();
    await expect(site.getByRole('heading', { name: /pharmacy/i })).toBeVisible();
    const pages = await sandbox.requests('/web/');
    expect(pages.at(-1)?.headers.cookie).toContain(session);
  });
}
