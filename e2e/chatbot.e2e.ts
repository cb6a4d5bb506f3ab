import { attach, callAgent, choose, leaveAgent, openChat, write } from './support/chat';
import { openSubmission } from './support/claimSubmission';
import { expect, test } from './support/test';

const SURVEY = /^How was Riley Chen’s help\?/;

for (const [member, language, choice, answer] of [
  ['maria.alvarez', 'EN', 'Check my deductible', 'This is where you stand this year.'],
  ['devon.pike', 'ES', 'Ver mi deducible', 'Así va su año.'],
] as const) {
  test(`the menu waits, and a press and a typed question are answered: ${member}`, async ({ app, sandbox }) => {
    app.language = language;
    await app.signIn(member);
    await openChat(app);
    await choose(app, choice);
    await app.sees(answer);
    await expect(app.byId(`chatbot.blockkit.chatButton.${choice}`)).toHaveCount(0);

    await write(app, app.say('What does a visit cost?', '¿Cuánto cuesta una consulta?'));
    await app.sees(app.say('This is what a visit costs you.', 'Esto es lo que paga por una consulta.'));
    const isMigrated = member === 'devon.pike';
    expect((await sandbox.requests('SEND_MESSAGE_V2')).length > 0).toBe(isMigrated);
    expect((await sandbox.requests('SEND_MESSAGE')).length > 0).toBe(!isMigrated);
  });
}

test('a directive leads to a screen, and its follow-up stands in the chat after the way back', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Change my phone number');
  await app.sees('I’m taking you to your profile.');
  await app.doesNotSee('Is your profile up to date now?');
  await expect(app.byId('app.screen.title')).toHaveText('Profile');
  await app.back();
  await app.sees('Is your profile up to date now?');
});

test('a statement is saved, and a choice in the panel is sent back', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Open my latest statement');
  await app.sees(/^Claim EOB #/);
  await app.pressId('chatbot.modal.pdfdisplay.download');
  await app.page.keyboard.press('Escape');

  await choose(app, 'More topics');
  await choose(app, 'Ask about medicines');
  await app.press(/^Lisinopril/);
  await app.press('Look them up');
  await app.sees(/^Lisinopril: \$10/);
});

test('a silent bot and a failed send end in a message, and the chat goes on', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Ask something difficult');
  for (let poll = 0; poll < 16; poll++) {
    await page.clock.runFor(2100);
    await page.waitForLoadState('networkidle');
  }
  await app.sees(/can’t find an answer/);

  await sandbox.fail({ kind: 'status', operation: 'SEND_MESSAGE', status: 500 });
  await write(app, 'Where is my claim?');
  await app.sees(/your message wasn’t sent/);
  await expect(app.control('Contact us')).toBeVisible();
  await sandbox.heal();
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees('These are your latest claims.');
});

test('a chat that could not be started starts when it is opened again', async ({ app, sandbox }) => {
  await sandbox.fail({ kind: 'status', operation: 'CREATE_CONVERSATION_ID', status: 500 });
  await app.signIn('maria.alvarez');
  await app.pressId('app.chatEntry');
  await app.sees(/the chat isn’t available right now/);
  await app.back();
  await sandbox.heal();
  await openChat(app);
  await app.doesNotSee(/isn’t available/);
});

test('the wait for an agent locks the input and can be given up', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez');
  await app.link('/chatbot?livePerson=true&topic=Dental&topicCode=WA');
  await app.sees('Finding a representative');
  await expect(app.byId('chatbot.chatInputSubmit')).toBeDisabled();
  await leaveAgent(app);
  await app.sees(/^You stopped waiting at/);
  await app.sees('What else can I do for you?');
  expect(await sandbox.requests('CLOSE_CHAT')).toHaveLength(1);
});

test('an agent asks for a file, gives one and leaves; the survey leads back to the bot', async ({ app, sandbox }) => {
  test.slow();
  await app.signIn('maria.alvarez');
  await callAgent(app);
  await expect(app.byId('chatbot.liveAgent.agentNamePlate')).toContainText('Riley Chen');
  await write(app, 'My bill is too high');
  await app.sees('Could you send me the bill?');

  await attach(app, { mimeType: 'application/pdf', name: 'scan.pdf', size: 6 * 1024 * 1024 + 1 });
  await app.sees('This file is larger than 6 MB.');
  await app.press('Remove scan.pdf');
  await attach(app, { mimeType: 'audio/mpeg', name: 'song.mp3', size: 10 });
  await app.sees(/^This type of file can’t be sent/);
  await app.press('Remove song.mp3');

  await sandbox.fail({ kind: 'status', operation: 'UPLOAD_CHAT_ATTACHMENT', status: 500 });
  await attach(app, { mimeType: 'application/pdf', name: 'bill.pdf', size: 100 });
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees(/^We couldn’t send this file/);
  await sandbox.heal();
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees('Thank you, bill.pdf is here.');
  await app.sees('And this is a summary for you.');
  await app.byId(/^chatbot\.blockkit\.chatAttachmentDownload\.\d+$/).click();
  await app.closeDocument(/Payment summary/);

  await write(app, 'Thanks, bye');
  await app.sees(/^Riley Chen left the chat at/);
  await app.sees(SURVEY);
  await choose(app, 'Happy');
  await choose(app, 'Yes');
  await app.sees(/I’m your virtual assistant|What else can I do for you/);
});

test('the member ends the chat with an agent, and signing out closes one', async ({ app, sandbox }) => {
  test.slow();
  await app.signIn('maria.alvarez');
  await callAgent(app);
  await leaveAgent(app);
  await app.sees(/^You left the chat with Riley Chen at/);
  await app.sees(SURVEY);
  expect(await sandbox.requests('CLOSE_CHAT')).toHaveLength(1);
  await app.pressId('chatbot.liveAgent.requestCancel');
  await app.sees(/I’m your virtual assistant/);

  await callAgent(app);
  await app.back();
  await app.signOut();
  await expect.poll(async () => (await sandbox.requests('CLOSE_CHAT')).length).toBe(2);
  await app.logInAs('walter.brandt');
  await app.isSignedIn();
  await openChat(app);
  await app.doesNotSee(/Riley/);
});

test('lingering on a claim submission offers the chat', async ({ app, page }) => {
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await openSubmission(app);
  await app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
  await page.clock.runFor(130_000);
  await app.sees('Would you like some help?');
});
