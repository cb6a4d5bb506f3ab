import type { App } from './support/App';
import { switchTo } from './support/family';
import { leaveBeforeTheAnswer } from './support/lateAnswer';
import { expect, test } from './support/test';

interface Request {
  flag?: string;
  /** The member's screen, and what is pressed there. */
  from: string;
  path: string;
  press: (app: App) => Promise<void>;
}

const requests: Record<string, Request> = {
  'An explanation of benefits': {
    from: '/claims/details?claimNumber=2600410002',
    path: 'claims/eobs/document*',
    press: (app) => app.press('Explanation of benefits'),
  },
  'A letter of the micro app': {
    flag: 'LUMENO_CLAIMS',
    from: '/claims/details?claimNumber=2600410003',
    path: '*notificationDocument.v1.download*',
    press: (app) => app.press('View the letter'),
  },
  'A wallet pass': {
    from: '/idcard/landing',
    path: 'id-cards/google-wallet*',
    press: (app) => app.pressId('idCard.googleWallet.button'),
  },
};

/** Neither a document or an alert of the app, nor a page outside it. */
async function opensNothing({ page }: App, meanwhile: () => Promise<void>) {
  const pages: string[] = [];
  page.on('popup', (popup) => pages.push(popup.url()));
  await meanwhile();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(pages).toEqual([]);
}

for (const [name, { flag, from, path, press }] of Object.entries(requests)) {
  test(`${name} that comes after its member has signed out opens for nobody`, async ({ app, sandbox }) => {
    await app.simulate({ os: 'android' });
    if (flag) await sandbox.setFlags('maria.alvarez', { [flag]: true });
    await app.signIn('maria.alvarez', from);
    const changeMember = async () => {
      await app.signOut();
      await app.logInAs('devon.pike');
      await app.isSignedIn();
    };
    await opensNothing(app, () => leaveBeforeTheAnswer(app, path, () => press(app), changeMember));
  });
}

test('an ID card that comes after a switch to a child opens for nobody', async ({ app, sandbox }) => {
  await app.simulate({ webPage: true });
  await sandbox.setFlags('tanya.brooks', { LUMENO_IDCARD: true });
  await app.signIn('tanya.brooks', '/idcard/landing');
  const press = () => app.pressId('idcard-actionButtons-download-button');
  const changeMember = () => switchTo(app, 'Jaden Brooks');
  await opensNothing(app, () => leaveBeforeTheAnswer(app, '*idcard.v1.downloadIdCard*', press, changeMember));
});
