import { expect } from '@playwright/test';

import type { App } from './App';
import { pickFile } from './files';

export const openChat = async (app: App) => {
  await app.pressId('app.chatEntry');
  await app.sees(app.say(/I’m your virtual assistant/, /Soy su asistente virtual/));
};

/** Of the demo member who has a care coordinator. */
export async function passNotifications(app: App): Promise<void> {
  await app.press(app.say('Got it', 'Entendido'));
  await app.press(app.say('No, thanks', 'No, gracias'));
}

export async function write(app: App, text: string): Promise<void> {
  await app.fill(app.say('Your message', 'Su mensaje'), text);
  await app.pressId('chatbot.chatInputSubmit');
}

/** Presses a choice of the bot, on whichever page it stands. */
export async function choose(app: App, choice: string): Promise<void> {
  const button = app.byId(`chatbot.blockkit.chatButton.${choice}`).last();
  const more = app.byId('chatbot.blockkit.chatButton.more').last();
  await expect(button.or(more).first()).toBeVisible();
  for (let page = 0; page < 5 && !(await button.isVisible()); page++) await more.click();
  await button.click();
}

/** Opens the chat with a request for a representative, and waits until one has joined and written. */
export async function callAgent(app: App): Promise<void> {
  await app.link('/chatbot?livePerson=true&topic=Claim%20Status%20and%20Inquiry&topicCode=CS');
  await expect(app.byId('chatbot.liveAgent.footer.agent')).toBeVisible();
  await app.sees(/How can I help\?$|Cómo le ayudo/);
}

/** Asks before the talk or the wait is over. */
export async function leaveAgent(app: App): Promise<void> {
  await app.pressId('chatbot.liveAgent.requestCancel');
  await app.pressId('chatbot.modal.confirmClose.yesButton');
}

export const attach = (app: App, file: { name: string; size: number }) =>
  pickFile(
    app,
    () =>
      app
        .byId(/^chatbot\.blockkit\.uploadChatAttachmentIcon/)
        .last()
        .click(),
    file,
  );
