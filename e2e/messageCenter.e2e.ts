import type { APIResponse } from '@playwright/test';

import type { App } from './support/App';
import { leaveWhileWaitingFor } from './support/lateAnswer';
import { attachPdf, choose, messageRows, openMessage, showBy } from './support/messages';
import { expect, test } from './support/test';

const INBOX = '/messages/summary';
const SUBJECT = 'messageCenter.compose.subject';
const CONTACT = 'messagecenter.grievances.contactInfo';

test('the badge follows what is read, documents open, and messages move between folders', async ({ app }) => {
  await app.signIn('maria.alvarez');
  const badge = app.page.getByTestId('dashboard.header.messageCenterButton');
  await expect(badge).toHaveText('3');
  await badge.click();
  await expect(app.control(/^Unread /)).toHaveCount(3);

  await openMessage(app, 'Your question about a claim');
  await app.sees('your share is $76.30. You can pay amounts < $500 online.');
  await expect(badge).toHaveText('2');
  await app.press('EOB-2600410002.pdf');
  await app.closeDocument('EOB-2600410002.pdf');
  await app.press('Archive');
  await app.sees('Message archived');
  await expect(messageRows(app)).toHaveCount(5);
  await expect(app.control(/^Unread /)).toHaveCount(2);

  await openMessage(app, 'A decision on your authorization');
  await app.press('Read this letter');
  await app.closeDocument('UM48201937.pdf');
  await app.back();

  await openMessage(app, 'Forms for your new dependent');
  await app.press('View 2 attachments');
  await app.press('EN-220.pdf');
  await app.closeDocument('EN-220.pdf');
  await app.back();

  await showBy(app, 'Subject, Z to A');
  await expect(messageRows(app)).toHaveText([/Welcome/, /Time for/, /Premium/, /Forms/, /A decision/]);
  await showBy(app, 'Archived');
  await expect(messageRows(app)).toHaveText([/Your question/, /Flu shots/]);

  await app.press('Actions for Flu shots');
  await app.press('Delete');
  await app.page
    .getByRole('dialog', { name: 'Delete this message?' })
    .or(app.page.getByRole('alertdialog'))
    .getByRole('button', { name: 'Delete' })
    .click();
  await expect(messageRows(app)).toHaveCount(1);
  await showBy(app, 'Deleted');
  await expect(messageRows(app)).toHaveText([/Flu shots/]);
});

test('a pharmacy question leads from suggestion to price; it and a reply are in Sent', async ({ app }) => {
  await app.signIn('maria.alvarez', INBOX);
  await app.press('New message');
  await choose(app, SUBJECT, 'Pharmacy');
  await app.fill('Prescription', 'ator');
  await app.press('Atorvastatin 20 mg tablet');
  await expect(app.page.getByRole('textbox', { name: 'Prescription' })).toBeFocused();
  await expect(app.byId('messageCenter.compose.prices')).toContainText('$8.00');
  await app.fill('Message', 'Can I get 90 days?');
  await app.press(/^Send$/);
  await app.sees('Message sent');

  await openMessage(app, 'Your question about a claim');
  await app.press('Reply');
  await app.fill('Your reply', 'Thank you.');
  await app.press(/^Send$/);
  await expect(app.byId('messageCenter.messageDetail.message')).toHaveText([/Thank you\./, /wrong code/, /Why was I/]);
  await app.back();
  await showBy(app, 'Sent');
  await expect(messageRows(app)).toHaveText([/Your question about a claim/, /Pharmacy/, /Change of address/]);
});

test('the inbox tells what became of a message that was left while it was being sent', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', INBOX);
  await app.press('New message');
  await choose(app, SUBJECT, 'Pharmacy');
  await app.fill('Message', 'Can I get 90 days?');
  await leaveWhileWaitingFor(app, 'message-center/messages', () => app.press(/^Send$/));
  await app.sees('Message sent');
  await showBy(app, 'Sent');
  await expect(messageRows(app).first()).toContainText('Pharmacy');

  await showBy(app, 'Inbox');
  await openMessage(app, 'Your question about a claim');
  await app.press('Reply');
  await app.fill('Your reply', 'Thank you.');
  await sandbox.fail({ kind: 'status', operation: 'MESSAGE_CENTER_REPLY', status: 503, times: 1 });
  await leaveWhileWaitingFor(app, 'message-center/messages/*/replies*', () => app.press(/^Send$/));
  await app.sees('Message not sent');

  await openMessage(app, 'Your question about a claim');
  await app.press('Reply');
  await expect(app.page.getByRole('textbox', { name: 'Your reply' })).toHaveValue('Thank you.');
  await app.press(/^Send$/);
  await app.sees('Your reply was sent.');
});

test('a message whose answer is lost was sent, also if only a second press can tell', async ({
  app,
  page,
  sandbox,
}) => {
  async function write(text: string) {
    await app.press('New message');
    await choose(app, SUBJECT, 'Pharmacy');
    await app.fill('Message', text);
    await sandbox.fail({ kind: 'lost', operation: 'COMPOSE_MESSAGE', times: 1 });
  }
  await app.signIn('maria.alvarez', INBOX);
  await write('Can I get 90 days?');
  await app.press(/^Send$/);
  await app.sees('Message sent');

  await write('And 30?');
  // The list is slow to show it.
  const sentFolder = '**/folders/sent';
  const before = Promise.withResolvers<APIResponse>();
  await page.route(sentFolder, async (route) => {
    before.resolve(await route.fetch());
    await route.fulfill({ response: await before.promise });
  });
  await app.press(/^Send$/);
  await app.sees('We can’t tell whether it reached us. Try again in a minute: we’ll look under “Sent” first.');
  await page.unroute(sentFolder);
  await app.press(/^Send$/);
  await app.sees('Message sent');
  expect(await sandbox.requests('COMPOSE_MESSAGE')).toHaveLength(2);
});

test('what was typed is given up only after a question', async ({ app }) => {
  await app.signIn('maria.alvarez', INBOX);
  await app.press('New message');
  await app.back();
  await app.press('New message');
  await app.fill('Message', 'Can I get 90 days?');
  await app.back();
  await app.press('Keep writing');
  await app.doesNotSee('Leave without sending?');
  await expect(app.page.getByRole('textbox', { name: 'Message' })).toHaveValue('Can I get 90 days?');
  await app.systemBack();
  await app.press('Discard');
  await app.sees('New message');

  await app.press('File a grievance or appeal');
  await app.fill('title', 'Denied refill');
  await app.back();
  await app.press('Discard');
  await app.sees('New message');
});

test('a grievance keeps its topic and its answers while the member looks at another kind and mends the title', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', INBOX);
  await app.press('File a grievance or appeal');
  await choose(app, 'messagecenter.grievances.overview.topic', 'Dental care');
  await app.press(/^Pharmacy grievance/);
  await app.press(/^Grievance/);
  await app.fill('title', 'Denied');
  await app.press('Continue');
  await choose(app, `${CONTACT}.personSelect`, 'Myself');
  await choose(app, `${CONTACT}.selectContactType`, 'Phone');
  await app.fill('claim number', '2607300024');

  await app.back();
  await app.fill('title', 'Denied filling');
  await app.press('Continue');
  await expect(app.page.getByRole('textbox', { name: 'claim number' })).toHaveValue('2607300024');
  await app.press('Continue');
  await app.fill('Describe your grievance', 'It hurts.');
  await app.press('Continue');
  await app.press(/^Submit$/);
  await app.sees('Your grievance has been submitted.');
  const [sent] = await sandbox.requests('COMPOSE_MESSAGE');
  expect(JSON.stringify(sent?.body)).toMatch(/Denied filling.*2607300024|2607300024.*Denied filling/);
  expect(JSON.stringify(sent?.body)).not.toContain('Pharmacy');
});

test('a second grievance asks about the first, which then is gone or open again', async ({ app }) => {
  const begin = async () => {
    await app.link(INBOX);
    await app.press('File a grievance or appeal');
  };
  await app.signIn('maria.alvarez', INBOX);
  await app.press('File a grievance or appeal');
  await choose(app, 'messagecenter.grievances.overview.topic', 'Dental care');
  await app.fill('title', 'Denied');
  await app.press('Continue');
  await app.fill('claim number', '2607300024');
  await begin();
  await app.press('Keep writing');
  await expect(app.page.getByRole('textbox', { name: 'claim number' })).toHaveValue('2607300024');
  await begin();
  await app.press('Discard');
  await expect(app.page.getByRole('textbox', { name: 'title' })).toHaveValue('');
  await app.back();
  await app.back();
  await app.doesNotSee('Grievances and Appeals');
});

async function fillGrievance(app: App) {
  await app.press('File a grievance or appeal');
  await choose(app, 'messagecenter.grievances.overview.topic', 'Pharmacy');
  await app.fill('title', 'Metformin');
  await app.press('Continue');
  await choose(app, `${CONTACT}.selectContactType`, 'Phone');
  await choose(app, `${CONTACT}.personSelect`, 'Myself');
  await app.press('Continue');
  await app.fill('Describe', 'Why?');
  await app.press('Continue');
}

test('a grievance that fails once its steps were left is kept for another try', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', INBOX);
  await fillGrievance(app);
  const leaveByTab = async () => {
    await app.tab('Home');
    await app.link(INBOX);
  };
  // Both refusals come with a success status.
  const errorBody = { kind: 'status', status: 200, body: { code: 'E1', message: 'No' } } as const;
  for (const [leave, refusal] of [
    [leaveByTab, { kind: 'page' }],
    [() => app.back(), errorBody],
  ] as const) {
    await sandbox.fail({ ...refusal, operation: 'COMPOSE_MESSAGE', times: 1 });
    await leaveWhileWaitingFor(app, 'message-center/messages', () => app.press(/^Submit$/), leave);
    await app.sees('Request not sent');
    await app.press('File a grievance or appeal');
    await expect(app.page.getByRole('textbox', { name: 'title' })).toHaveValue('Metformin');
    for (const _step of [1, 2, 3]) await app.press('Continue');
  }
  await app.press(/^Submit$/);
  await app.sees('Your grievance has been submitted.');
  expect((await sandbox.requests('COMPOSE_MESSAGE')).at(-1)?.body).toMatchObject({
    text: expect.stringContaining('Why?'),
  });
});

test('a message that is begun while a grievance is on its way stays open', async ({ app }) => {
  await app.signIn('maria.alvarez', INBOX);
  await fillGrievance(app);
  const writeMessage = async () => {
    await app.link(INBOX);
    await app.press('New message');
    await app.fill('Message', 'Can I get 90 days?');
  };
  await leaveWhileWaitingFor(app, 'message-center/messages', () => app.press(/^Submit$/), writeMessage);
  await expect(app.page.getByRole('textbox', { name: 'Message' })).toHaveValue('Can I get 90 days?');
  await app.back();
  await app.press('Discard');
  await app.sees('Your grievance has been submitted.');
});

test('an appeal with a phone contact is sent and confirmed once', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', INBOX);
  await app.press('File a grievance or appeal');
  await app.press(/^Appeal/);
  await choose(app, 'messagecenter.grievances.overview.topic', 'Pharmacy');
  await app.fill('title', 'Denied refill, why?');
  await app.press('Continue');
  // With the cursor still in the field.
  await app.sees('Use only letters, numbers');
  await app.fill('title', 'Denied refill');
  await app.press('Continue');

  await choose(app, `${CONTACT}.selectContactType`, 'Phone');
  await app.fill('Phone number', '(916) 555-0199');
  await app.fill('Email address', '');
  await choose(app, `${CONTACT}.personSelect`, 'Myself');
  await app.press('Continue');
  await app.sees('Enter the reference number.');
  // Which may be above what the screen shows.
  await expect(app.text('Some answers above need correcting.')).toBeInViewport();
  await app.fill('Authorization reference number', 'UM1');
  await app.fill('Prescription name', 'Semaglutide');
  await app.press('Continue');

  await app.fill('Describe your appeal', 'I need it.');
  await app.press('Continue');
  await leaveWhileWaitingFor(app, 'message-center/messages', () => app.control(/^Submit$/).dblclick());
  await app.sees('Your appeal has been submitted.');
  expect((await sandbox.requests('COMPOSE_MESSAGE')).map(({ body }) => body)).toMatchObject([
    {
      authRefNo: 'UM1',
      text: '|Preferred contact method: Phone |Additional details: I need it. |Phone number: 9165550199 |Filing for: Appeal |Prescription: Semaglutide',
    },
  ]);

  await app.press('Close');
  await openMessage(app, 'Welcome to your plan');
  await app.back();
  await showBy(app, 'Sent');
  await expect(messageRows(app).first()).toContainText('Denied refill');
  await app.doesNotSee('has been submitted');
});

test('on Tolva a PDF is sent, an oversized one refused, and a failed send keeps the draft', async ({
  app,
  sandbox,
}) => {
  await app.signIn('tanya.brooks', INBOX);
  await openMessage(app, 'Your ride is booked');
  await expect(app.control('Flag')).toHaveCount(0);
  await app.press('TR-55120.pdf');
  await app.closeDocument('TR-55120.pdf');
  await app.press('Reply');
  await app.fill('Your reply', 'See you then.');
  await app.press(/^Send$/);
  await app.sees('Your reply was sent.');
  await app.back();

  await expect(app.control('File a grievance')).toHaveCount(0);
  await app.press('New message');
  await choose(app, SUBJECT, 'A bill I received');
  await app.fill('Message', 'Do I owe this?');
  await app.press('Attachments');
  await attachPdf(app, 'scan.pdf', 5 * 1024 * 1024 + 1);
  await app.sees('This file is larger than 5 MB.');
  await app.press('Remove scan.pdf');
  await attachPdf(app, 'bill.pdf', 2048);
  await expect(app.page.getByRole('progressbar').filter({ visible: true })).toHaveCount(0);
  await app.press('Done');

  await sandbox.fail({ kind: 'status', operation: 'COMPOSE_MESSAGE', status: 503, times: 1 });
  await app.press(/^Send$/);
  await app.sees("We couldn't send this");
  await app.press(/^Send$/);
  await app.sees('Message sent');

  await showBy(app, 'Sent');
  await expect(messageRows(app)).toHaveText([/A bill I received/, /Your ride/, /Change of address/]);
  await openMessage(app, 'A bill I received');
  await app.sees('Do I owe this?');
  await app.press('bill.pdf');
  await app.closeDocument('bill.pdf');
});

test('a Tolva member without an e-mail address adds one to the profile, and has his messages', async ({ app }) => {
  await app.signIn('felix.duarte', INBOX);
  await app.sees('We need your email address');
  await app.press('Go to your profile');
  const profile = app.byId('commonui.webview').frameLocator('iframe');
  await profile.getByRole('textbox', { name: 'Email' }).fill('felix@new.example');
  await profile.getByRole('button', { name: 'Save' }).click();
  await expect(profile.getByRole('status')).toContainText('Saved');
  await app.back();
  await expect(messageRows(app).first()).toBeVisible();
});

test('an inbox of 1,000 messages mounts only the rows near the screen, and a swipe archives one', async ({ app }) => {
  await app.signIn('devon.pike', INBOX);
  const rows = app.page.getByTestId('messagecenter.messageSummary.message');
  await expect(rows.first()).toContainText('Your question about a claim');

  const box = await rows.first().boundingBox();
  if (!box) throw new Error('The first row is not on the screen.');
  await app.page.mouse.move(box.x + 300, box.y + 30);
  await app.page.mouse.down();
  await app.page.mouse.move(box.x + 20, box.y + 30, { steps: 10 });
  await app.page.mouse.up();
  await app.page.getByTestId('ARCHIVED').first().click();
  await expect(rows.first()).toContainText('A decision on your authorization');

  await expect(async () => {
    await app.page.mouse.wheel(0, 1500);
    expect(await rows.count()).toBeLessThanOrEqual(60);
    await expect(rows.filter({ hasText: /no\. 1\d\d$/ }).first()).toBeAttached({ timeout: 200 });
  }).toPass({ intervals: [100] });
  await expect.poll(() => rows.count()).toBeLessThanOrEqual(60);
});
