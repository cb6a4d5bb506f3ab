import type { App } from './support/App';
import { switchTo } from './support/family';
import { listProviders, openProvider } from './support/finder';
import { leaveBeforeTheAnswer, leaveWhileWaitingFor } from './support/lateAnswer';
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

interface Sending {
  fill: (app: App) => Promise<void>;
  member: string;
  notice: string;
  operation: string;
  path: string;
  send: (app: App) => Promise<void>;
}

const sendings: Record<string, Sending> = {
  'An ID card by e-mail': {
    async fill(app) {
      await app.link('/idcard/landing');
      await app.pressId('idCard.action.email');
      await app.fill('Email address', 'clinic@example.com');
    },
    member: 'maria.alvarez',
    notice: 'We couldn’t send your request',
    operation: 'EMAIL_ID_CARD_V2',
    path: 'id-cards/email*',
    send: (app) => app.pressId('idCard.emailIdCard.sendButton'),
  },
  'A review of a provider': {
    async fill(app) {
      await listProviders(app, 'specialtyCode=25');
      await openProvider(app, 'Kofi Gutierrez');
      await app.pressId('providerRatingsDetails.addReview');
      await app.page.getByRole('radio', { name: /^4/ }).first().click();
      await app.pressId('recommend-thumb_up');
      await app.pressId('addReview.terms');
    },
    member: 'walter.brandt',
    notice: 'Your Review Was Not Sent',
    operation: 'ADD_CARE_PROVIDER_REVIEW',
    path: 'care/reviews*',
    send: (app) => app.pressId('addReview.send'),
  },
  'A health questionnaire': {
    async fill(app) {
      await app.link('/healthdashboard');
      await app.press('Take it again: Improve My Smile');
      await app.press('Start the questionnaire');
      await app.press(/^Once a day/);
      await app.press(/^Some days/);
      await app.sees(/^Last saved at/);
    },
    member: 'maria.alvarez',
    notice: 'Your questionnaire may not have been submitted',
    operation: 'SAVE_QUESTIONNAIRE',
    path: 'questionnaires/*/answers*',
    send: (app) => app.press('Submit'),
  },
};

for (const [name, { fill, member, notice, operation, path, send }] of Object.entries(sendings)) {
  test(`${name} may be left while it is sent, and whoever has left hears that it failed`, async ({ app, sandbox }) => {
    await app.signIn(member);
    await fill(app);
    await sandbox.fail({ kind: 'status', operation, status: 500, times: 1 });
    await leaveWhileWaitingFor(app, path, () => send(app));
    await app.sees(notice);
  });
}
