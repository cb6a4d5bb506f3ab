import { ScreenReader } from './support/screenReader';
import { expect, test } from './support/test';

test('a question in the chat is answered by ear', async ({ app }) => {
  const reader = await ScreenReader.turnOn(app);
  await app.signIn('maria.alvarez');
  await reader.press('Chat with us');
  await reader.press('Check my deductible');
  await reader.hears(/^Assistant: This is where you stand this year/);
  const message = app.page.getByRole('textbox', { name: 'Your message' });
  await expect(message).toBeFocused();
  await message.fill('What does a visit cost?');
  await message.press('Enter');
  await reader.hears(/^Assistant: This is what a visit costs you/);
});
