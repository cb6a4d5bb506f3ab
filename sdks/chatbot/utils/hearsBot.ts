import { ChatbotEvent, eventBus } from '@core/events';

const TIME_LIMIT = 6000;

/** Whether the bot answers soon. After a broken connection only that tells that it has heard the question. */
export const hearsBot = (): Promise<boolean> =>
  new Promise((resolve) => {
    const subscription = eventBus.on(ChatbotEvent.STATE_UPDATE, ({ newDirective, newMessages, newModal }) => {
      if (newDirective ?? newMessages ?? newModal) end(true);
    });
    const limit = setTimeout(() => end(false), TIME_LIMIT);
    function end(hasAnswered: boolean) {
      clearTimeout(limit);
      subscription.remove();
      resolve(hasAnswered);
    }
  });
