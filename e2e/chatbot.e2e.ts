/*
 * Exercises the chat with the bot, with a representative and with a coordinator, from opening it
 * to signing out. The sandbox sets the pace: an empty answer to a refresh keeps the chat waiting,
 * a fault makes a chosen operation fail, and healing lets the ordinary answers through again.
 * Tests that depend on elapsed time install a fake clock before signing in and then run it
 * forward. Many checks compare recorded requests with the screen, since a repeated message or a
 * missed closing may leave no visible trace.
 */
import type { Page } from '@playwright/test';

import { AppUrl } from '@core/models';
import { BlockKitTypeDTO } from '@sdks/chatbot/services/wire';

import { settle } from './support/activity';
import { attach, callAgent, choose, leaveAgent, openChat, passNotifications, write } from './support/chat';
import { answer, openSubmission } from './support/claimSubmission';
import { openMessage, showBy } from './support/messages';
import { isIPhone } from './support/phone';
import { expect, test } from './support/test';

const SURVEY = /^How was Riley Chen’s help\?/;

/** Lets more polls pass than the app makes for one question. */
async function passPolls(page: Page): Promise<void> {
  // Sixteen rounds of 2.1 seconds make 33.6 seconds of page time. The network has to fall quiet
  // after each round, so that the answer to one poll is in before the clock moves on to the next.
  for (let poll = 0; poll < 16; poll++) {
    await page.clock.runFor(2100);
    await page.waitForLoadState('networkidle');
  }
}

// Each row is a member with a language, the button to press and the reply to expect. Within the
// loop, answer is that reply and hides the imported helper of the same name.
for (const [member, language, choice, answer] of [
  ['maria.alvarez', 'EN', 'Check my deductible', 'This is where you stand this year.'],
  ['devon.pike', 'ES', 'Ver mi deducible', 'Así va su año.'],
] as const) {
  test(`the menu waits, and a press and a typed question are answered: ${member}`, async ({ app, sandbox }) => {
    app.language = language;
    await app.signIn(member);
    await openChat(app);
    await expect(app.byId('app.chatEntry')).toHaveCount(0);
    await choose(app, choice);
    await app.sees(answer);
    await expect(app.byId(`chatbot.blockkit.chatButton.${choice}`)).toHaveCount(0);

    await write(app, app.say('What does a visit cost?', '¿Cuánto cuesta una consulta?'));
    await app.sees(app.say('This is what a visit costs you.', 'Esto es lo que paga por una consulta.'));
    const isMigrated = member === 'devon.pike';
    // The two members use different versions of the send operation. Both versions are checked, so
    // a message that went out through the wrong one, or through both, fails the test.
    expect((await sandbox.requests('SEND_MESSAGE_V2')).length > 0).toBe(isMigrated);
    expect((await sandbox.requests('SEND_MESSAGE')).length > 0).toBe(!isMigrated);
  });
}

test('a directive leads to a screen, and its follow-up stands in the chat after the way back', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Change my phone number');
  await app.sees('I’m taking you to your profile.');
  // The follow-up is held back while the member is being taken to the profile, and must be there
  // only after the way back.
  await app.doesNotSee('Is your profile up to date now?');
  await expect(app.byId('app.screen.title')).toHaveText('Profile');
  await app.back();
  await app.sees('Is your profile up to date now?');
});

test('a directive does not move a member who has left the chat', async ({ app, page }) => {
  // Installed before signing in, so that the timers the app starts from then on follow the fake
  // clock.
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Change my phone number');
  await app.sees('I’m taking you to your profile.');
  await app.tab('Claims');
  // Ten seconds of page time give a delayed move to the profile the chance to happen; the claims
  // landing must still be there afterwards.
  await page.clock.runFor(10_000);
  await expect(app.byId('claims.landing.medical')).toBeVisible();
});

test('a link suggests words for the chat, and leaves it to the member to say them', async ({ app, sandbox }) => {
  await app.signIn('maria.alvarez', `${AppUrl.CHATBOT}?intentText=Check%20my%20deductible`);
  const draft = app.page.getByRole('textbox', { name: 'Your message' });
  await expect(draft).toHaveValue('Check my deductible');
  await app.sees(/I’m your virtual assistant/);
  // Opening the chat has sent one message of its own. A second one at this point would mean that
  // the suggested words went out before the member pressed the button.
  expect(await sandbox.requests('SEND_MESSAGE')).toHaveLength(1);
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees('This is where you stand this year.');
});

test('a card opens large, and leads to its screen and back', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Show my ID card');
  await app.pressId('chatbot.blockkit.inlineIdCard.open');
  const large = app.byId('chatbot.modal.idCardDisplay');
  await expect(large.getByAltText(/^Front/)).toBeVisible();
  await large.getByRole('button', { name: 'Turn the card over' }).click();
  // The expression is passed as a string, so TypeScript needs no declaration for the page's
  // global. Polling allows for the time the turn of the card takes to be recorded there.
  await expect.poll(() => app.page.evaluate('JSON.stringify(__vendorCalls)')).toContain('Back of your ID card');
  await app.systemBack();
  await app.sees('Here is your ID card.');

  await choose(app, 'More topics');
  await choose(app, 'Check my deductible');
  await choose(app, 'Open my dental plan');
  await app.sees('Dental Complete');
  await app.back();
  await app.sees('This is where you stand this year.');

  await app.pressId('chatbot.blockkit.inlineidcard.messagebutton');
  await expect(app.byId('app.screen.title')).toHaveText('Email ID Card');
});

test('the buttons under a card also open the forms of the newer ID cards', async ({ app }) => {
  await app.signIn('devon.pike');
  await openChat(app);
  await choose(app, 'Show my ID card');
  await app.pressId('chatbot.blockkit.inlineidcard.messagebutton');
  await expect(app.page.getByRole('textbox', { name: 'Email address' })).toBeVisible();
  await app.press('Cancel');
  await app.link(`${AppUrl.IDCARD_LANDING}?action=fax`);
  await expect(app.page.getByRole('textbox', { name: 'Fax number' })).toBeVisible();
});

test('a statement is saved, and a choice in the panel is sent back', async ({ app, page }) => {
  await app.signIn('maria.alvarez');
  await openChat(app);
  await choose(app, 'Open my latest statement');
  await app.sees(/^Claim EOB #/);
  // The wait starts before the press and is awaited after it; begun later, it could miss a
  // download that starts at once.
  const download = page.waitForEvent('download');
  await app.pressId('chatbot.modal.pdfdisplay.download');
  expect((await download).suggestedFilename()).toMatch(/\.pdf$/);
  // An iPhone offers its apps for the file, once the drawer has made way.
  if (isIPhone) await app.closeDocument(/^EOB_/);
  else await app.page.keyboard.press('Escape');

  await choose(app, 'More topics');
  await choose(app, 'Ask about medicines');
  await app.press(/^Lisinopril/);
  await app.press('Look them up');
  await app.sees(/^Lisinopril: \$10/);
});

test('a silent bot and a failed send end in a message, and the chat goes on', async ({ app, page, sandbox }) => {
  await page.clock.install();
  // An empty refresh brings no reply from the bot, so polling runs out while the member is still
  // outside the chat.
  await sandbox.answer('REFRESH_CONVERSATION', {});
  await app.signIn('maria.alvarez');
  await passPolls(page);
  await sandbox.heal();
  // Nobody has seen the first silence, so the menu is asked for again.
  await openChat(app);
  await choose(app, 'Ask something difficult');
  await passPolls(page);
  await app.sees(/can’t find an answer/);

  // No number of times is given, so the fault stays until the sandbox is healed, unlike the faults
  // elsewhere that are used up by one request.
  await sandbox.fail({ kind: 'status', operation: 'SEND_MESSAGE', status: 500 });
  await write(app, 'Where is my claim?');
  await app.sees(/your message wasn’t sent/);
  await expect(app.control('Contact us')).toBeVisible();
  await sandbox.heal();
  // Nothing is typed again: the words of the failed message must still be in the input for this
  // press to send them.
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees('These are your latest medical claims.');
});

test('a message whose receipt is lost was heard if the bot answers, and with a representative nobody can tell', async ({
  app,
  sandbox,
}) => {
  // Loses the receipt of one message unless told otherwise; the send to the representative below
  // needs two.
  const loseReceipt = (times = 1) => sandbox.fail({ kind: 'lost', operation: 'SEND_MESSAGE', times });
  await app.signIn('maria.alvarez');
  await openChat(app);
  const before = (await sandbox.requests('SEND_MESSAGE')).length;
  await loseReceipt();
  await choose(app, 'Check my deductible');
  await app.sees('This is where you stand this year.');
  await app.doesNotSee(/^Sorry/);
  // Exactly one more than before: the app must take the bot's reply as proof of arrival and not
  // send the message again.
  expect(await sandbox.requests('SEND_MESSAGE')).toHaveLength(before + 1);

  await callAgent(app);
  await app.fill('Your message', 'My bill is too high');
  // Typing may cause requests of its own. They have to be over before the losses are set, or they
  // would use up those meant for the press on the send button.
  await settle(app.page);
  // With it goes the notice that she has stopped typing.
  await loseReceipt(2);
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees(/we can’t tell whether your message arrived/);
  await app.sees('Could you send me the bill?');
});

test('a chat that could not be started starts when it is opened again', async ({ app, sandbox }) => {
  await sandbox.fail({ kind: 'status', operation: 'CREATE_CONVERSATION_ID', status: 500 });
  await app.signIn('maria.alvarez');
  await app.pressId('app.chatEntry');
  await app.sees(/the chat isn’t available right now/);
  await app.back();
  await sandbox.heal();
  await app.menu('Chat');
  await app.sees(/I’m your virtual assistant/);
  await app.doesNotSee(/isn’t available/);
  await expect(app.byId('app.chatEntry')).toHaveCount(0);
});

test('a chat that is opened too soon waits for its menu, and only then asks for an agent', async ({ app, sandbox }) => {
  await sandbox.answer('REFRESH_CONVERSATION', {});
  await app.signIn('maria.alvarez', '/chatbot?livePerson=true');
  await expect(app.byId('chatbot.modal.agentTransition.loadingDots.0')).toBeVisible();
  await expect(app.byId('chatbot.chatInputSubmit')).toBeDisabled();
  // The one message belongs to the start of the chat. The request for an agent must not have been
  // sent while the menu is outstanding.
  expect(await sandbox.requests('SEND_MESSAGE')).toHaveLength(1);
  await sandbox.heal();
  await app.sees(/I’m your virtual assistant/);
  await app.sees('Finding a representative');
});

test('the wait for an agent locks the input and can be given up', async ({ app, sandbox }) => {
  await app.signIn('devon.pike');
  await openSubmission(app);
  await app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
  await answer(app, 'Dental care', '');
  await app.press('chat with us.');
  await app.sees('Finding a representative');
  await expect(app.byId('chatbot.chatInputSubmit')).toBeDisabled();
  await leaveAgent(app);
  await app.sees(/^You stopped waiting at/);
  await app.sees('What else can I do for you?');
  expect(await sandbox.requests('CLOSE_CHAT_V2')).toHaveLength(1);
});

test('an agent who joins while the member looks at another screen is in view on the way back', async ({
  app,
  sandbox,
}) => {
  await app.signIn('maria.alvarez', '/chatbot?livePerson=true');
  await app.sees('Finding a representative');
  await app.link('/profile');
  const polls = async () => (await sandbox.requests('REFRESH_CONVERSATION')).length;
  const before = await polls();
  // The baseline is taken on the profile screen, and at least seven polls beyond it must be
  // recorded. That leaves the agent time to join while the chat is out of view.
  await expect.poll(polls).toBeGreaterThan(before + 6);
  await app.back();
  await expect(app.text(/How can I help\?$/).first()).toBeInViewport();
});

test('an agent asks for a file, gives one and leaves; the survey leads back to the bot', async ({ app, sandbox }) => {
  // Triples the time limit, as the talk passes through several replies, failures and a survey.
  test.slow();
  await app.signIn('maria.alvarez');
  await callAgent(app);
  await expect(app.byId('chatbot.liveAgent.agentNamePlate')).toContainText('Riley Chen');
  await write(app, 'My bill is too high');
  await expect(app.control('The representative is typing')).toBeVisible();
  await app.sees('Could you send me the bill?');

  // One byte above 6 MB, 6,291,457 in all, so that the limit itself is tested and not just a very
  // large file.
  await attach(app, { name: 'scan.pdf', size: 6 * 1024 * 1024 + 1 });
  await app.sees('This file is larger than 6 MB.');
  await app.press('Remove scan.pdf');
  await attach(app, { name: 'song.mp3', size: 10 });
  await app.sees(/^This type of file can’t be sent/);
  await app.press('Remove song.mp3');

  await sandbox.fail({ kind: 'status', operation: 'UPLOAD_CHAT_ATTACHMENT', status: 500 });
  await attach(app, { name: 'bill.pdf', size: 100 });
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees(/^We couldn’t send this file/);
  await sandbox.heal();
  // The file is not attached a second time: after the failed upload it must still be waiting in
  // the input.
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees('Thank you, bill.pdf is here.');
  await app.sees('And this is a summary for you.');
  await app.byId(/^chatbot\.blockkit\.chatAttachmentDownload\.\d+$/).click();
  await app.closeDocument(/Payment summary/);

  await write(app, 'Thank you');
  await app.sees('You’re welcome. Anything else?');
  await write(app, 'No, thanks, bye');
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
  // Closing fails on the server, yet the member must get out of the chat and on to the survey all
  // the same.
  await sandbox.fail({ kind: 'status', operation: 'CLOSE_CHAT', status: 500 });
  await leaveAgent(app);
  await app.sees(/^You left the chat with Riley Chen at/);
  await expect.poll(() => sandbox.requests('CLOSE_CHAT')).toHaveLength(1);
  await sandbox.heal();
  await app.sees(SURVEY);
  // Taken after the failed closing and any repeat of it, so that the check after signing out
  // counts only what comes later.
  const closings = (await sandbox.requests('CLOSE_CHAT')).length;
  await app.pressId('chatbot.liveAgent.requestCancel');
  await app.sees(/I’m your virtual assistant/);

  await app.link('/messages/summary');
  await showBy(app, 'Chat transcripts');
  await openMessage(app, 'Chat with Riley Chen');
  await app.sees(/Riley Chen: Hi Maria/);

  await callAgent(app);
  await app.back();
  await app.signOut();
  await expect.poll(() => sandbox.requests('CLOSE_CHAT')).toHaveLength(closings + 1);
  await app.logInAs('walter.brandt');
  await app.isSignedIn();
  await openChat(app);
  // The next member on the same device must find nothing of the previous member's talk with the
  // agent.
  await app.doesNotSee(/Riley/);
});

test('the menu leads to the coordinator, whose messages are then read', async ({ app }) => {
  await app.signIn('owen.castell');
  await passNotifications(app);
  await app.menu(/^Chat With Coordinator.*2 notifications/);
  await app.sees('Shall I book your next checkup?');
  await expect(app.byId('chatbot.liveAgent.agentNamePlate')).toContainText('Joan Ferris');
  await app.back();
  // The pattern allows nothing but white space after the name, so it matches only once the
  // notification count has gone from the link.
  await expect(app.byId('app.moreMenu').getByRole('link', { name: /^Chat With Coordinator\s*$/ })).toBeVisible();
});

test('an offer of help that comes in the chat stays there, also for a member with the assistant', async ({ app }) => {
  await app.signIn('june.abara');
  await app.press('Explore now');
  // The assistant at home leaves no room for the way into the chat.
  await app.menu();
  await openChat(app);
  await choose(app, 'Who can help me?');
  await app.sees('A representative can look at this with you right now.');
  await app.press('Not now');
  await choose(app, 'Who can help me?');
  await app.press('Chat now');
  await app.sees('Finding a representative');
});

for (const language of ['EN', 'ES'] as const) {
  test(`an offer of help that finds the member at home leads to a representative: ${language}`, async ({
    app,
    sandbox,
  }) => {
    app.language = language;
    await app.signIn('june.abara');
    await app.press(app.say('Explore now', 'Explorar ahora'));
    await app.menu();
    await openChat(app);
    // Holds back the reply until the member has left the chat and is at home; healing the sandbox
    // then lets the offer arrive there.
    await sandbox.answer('REFRESH_CONVERSATION', {});
    await choose(app, app.say('Who can help me?', '¿Quién me ayuda?'));
    await app.back();
    await app.tab(app.say('Home', 'Inicio'));
    await sandbox.heal();
    await app.press(app.say(/A representative can look at this/, /Nuestro equipo puede verlo/));
    // The content of the drawer is a document of its own inside a frame, which locators of the
    // outer page don't reach.
    const page = app.byId('dashboard.genAiQueryResultDrawer').frameLocator('iframe');
    await page.getByRole('button').first().click();
    await app.sees(app.say('Finding a representative', 'Buscando a su representante'));
  });
}

test('whoever the back end has forgotten is not kept waiting, and can ask for a representative again', async ({
  app,
  sandbox,
}) => {
  test.slow();
  // A single 404 stands for a conversation that the back end no longer knows; the next request is
  // answered normally again.
  const forget = (operation: string) => sandbox.fail({ kind: 'status', operation, status: 404, times: 1 });
  const requests = async () =>
    (await sandbox.requests('SEND_MESSAGE')).filter(({ body }) => JSON.stringify(body).includes('liveAgentTopic'));
  await app.signIn('maria.alvarez');
  await openChat(app);
  await forget('SEND_MESSAGE');
  await choose(app, 'Check my deductible');
  await app.sees('This is where you stand this year.');
  await forget('REFRESH_CONVERSATION');
  await choose(app, 'More topics');
  await choose(app, 'See my claims');
  await app.sees('These are your latest medical claims.');
  // One conversation from the start and one after each of the two 404 answers. More would mean
  // that the app had started over without need.
  expect(await sandbox.requests('CREATE_CONVERSATION_ID')).toHaveLength(3);

  await callAgent(app);
  await forget('REFRESH_CONVERSATION');
  await app.sees(/^Riley Chen left the chat at/);
  expect(await requests()).toHaveLength(1);

  // Twice, since the answer takes its time.
  await sandbox.answer('REFRESH_CONVERSATION', {});
  await app.link('/chatbot?livePerson=true');
  // The request has to be out before the member leaves, or opening the link again would not show
  // whether it is repeated.
  await expect.poll(requests).toHaveLength(2);
  await app.back();
  await app.link('/chatbot?livePerson=true');
  await settle(app.page);
  await sandbox.heal();
  await expect(app.byId('chatbot.liveAgent.footer.agent')).toBeVisible();
  // One request from before the agent was lost and one from after. Opening the link twice must not
  // have added a third.
  expect(await requests()).toHaveLength(2);
});

test('lingering on a claim submission offers the chat', async ({ app, page }) => {
  await page.clock.install();
  await app.signIn('maria.alvarez');
  await openSubmission(app);
  await app.pressId('claims.submissionCenter.SUBMIT_CLAIM');
  await app.putAside();
  // The same 130 seconds are run twice. With the app put aside they must not lead to an offer;
  // once it is back in front, they must.
  await page.clock.runFor(130_000);
  await app.putAside(false);
  await app.doesNotSee('Would you like some help?');
  await page.clock.runFor(130_000);
  await app.sees('Would you like some help?');
});

test('a long talk stays where the member reads, and goes on at its end', async ({ app, page, sandbox }) => {
  const say = (text: string, messageType = 'BOT') => ({ messageType, text: { text }, type: BlockKitTypeDTO.SECTION });
  // Even indexes come from the bot and odd ones from the member: index 0 is Message 1 from the
  // bot, index 499 is Message 500 from the member.
  const talk = Array.from({ length: 500 }, (_unused, index) => say(`Message ${index + 1}`, index % 2 ? 'USER' : 'BOT'));
  // The match is exact because a loose one for Message 1 would also find Message 10 and Message
  // 100.
  const bubble = (text: string) => app.byId(/^chatbot\.blockkit\.chatBubble/).getByText(text, { exact: true });
  const list = app.byId('chatbot.messages');
  const offset = () => list.evaluate((at) => at.scrollTop);
  const scroll = async (distance: number) => {
    await list.hover();
    await page.mouse.wheel(0, distance);
    await settle(page);
  };

  // A busy phone is never idle.
  await page.addInitScript(() => Object.assign(window, { requestIdleCallback: () => 0 }));
  await app.signIn('maria.alvarez');
  await openChat(app);
  await sandbox.answer('REFRESH_CONVERSATION', { uiBlocks: talk });
  await write(app, 'What did we say?');
  await expect(bubble('Message 1')).toBeInViewport();
  // The list grows as it is scrolled.
  const scrollOn = () => scroll(400).then(offset);
  // The polled function does the scrolling itself, 400 pixels a try, and returns the new offset.
  // Nine full steps cover 3600 pixels, enough to pass 3400, and the interval of 0 leaves no pause
  // between tries.
  await expect.poll(scrollOn, { intervals: [0] }).toBeGreaterThan(3400);
  // The talk has 500 messages, so fewer than 60 bubbles shows that the list keeps only a part of
  // them in the page.
  expect(await app.byId(/^chatbot\.blockkit\.chatBubble/).count()).toBeLessThan(60);

  await app.back();
  await settle(page);
  // Started before the press and awaited after it, this looks at the list on every animation frame
  // and keeps the first text a member could see. A list that showed its top for a moment before
  // jumping to the end would be caught.
  const firstSeen = page.evaluate(async () => {
    for (;;) {
      const shown = document.querySelector<HTMLElement>('[data-testid="chatbot.messages"]');
      // A list without text or with an opacity of 0 doesn't count as seen, so the app may prepare
      // its position unnoticed.
      if (shown?.innerText && getComputedStyle(shown).opacity !== '0') return shown.innerText;
      await new Promise(requestAnimationFrame);
    }
  });
  await app.pressId('app.chatEntry');
  expect(await firstSeen).toContain('Message 500');
  await expect(bubble('Message 500')).toBeInViewport();

  // The answer comes while the member reads further up.
  await sandbox.answer('REFRESH_CONVERSATION', {});
  await write(app, 'And then?');
  await expect(bubble('And then?')).toBeInViewport();
  await scroll(-3000);
  const readingAt = await offset();
  await sandbox.answer('REFRESH_CONVERSATION', { uiBlocks: [say('That was all.')] });
  // The draft is only typed, not sent, since sending would take the list to its end and spoil the
  // comparison of offsets.
  await app.fill('Your message', 'Thank you');
  await settle(page);
  expect(await offset()).toBe(readingAt);
  // What comes back into view is not read out again.
  await expect(list.locator('[aria-live]')).toHaveCount(0);

  await app.pressId('chatbot.chatInputSubmit');
  await expect(bubble('Thank you')).toBeInViewport();
  // The prepared answer is still in force and may have come in more than once, so the newest
  // bubble is the one to look for.
  await expect(bubble('That was all.').last()).toBeInViewport();
});
