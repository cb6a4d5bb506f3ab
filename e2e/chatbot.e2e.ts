import { expect, test } from './support/test';

const say = 'Your message';

test('the menu waits in the chat, and both a press and a typed question are answered', async ({ app }) => {
  await app.signIn('maria.alvarez');
  await app.pressId('app.chatEntry');
  await app.sees(/I’m your virtual assistant/);
  await app.press('Check my deductible');
  await app.sees('This is where you stand this year.');
  await expect(app.control('Check my deductible')).toHaveCount(0);
  await app.fill(say, 'What does a visit cost?');
  await app.pressId('chatbot.chatInputSubmit');
  await app.sees('This is what a visit costs you.');
});
