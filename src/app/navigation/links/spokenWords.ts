import { AppUrl, isOfEnumType } from '@core/models';
import * as Chat from '@core/models/chat';

import { parseUrl, withQuery } from './appPath';

/** A suggestion, and what the chat says at once in the member's name, when a screen of ours asks it to. */
const WORDS = ['draft', 'initialQuery', 'intentText'];

const isTopic = isOfEnumType(Chat.ChatTopicName);
const isTopicCode = isOfEnumType(Chat.ChatTopicCode);

/** A link may call an agent and suggest words to the member, but not speak in their name to the bot or the agent. */
export function withoutSpokenWords(appUrl: string): string {
  const { pathname, query } = parseUrl(appUrl);
  if (pathname.toLowerCase() !== AppUrl.CHATBOT) return appUrl;
  const { livePerson, topic, topicCode } = query;
  const draft = WORDS.flatMap((name) => query[name] ?? []).join(' ');
  return withQuery(pathname, {
    livePerson,
    ...(isTopic(topic) && { topic }),
    ...(isTopicCode(topicCode) && { topicCode }),
    ...(draft && { draft }),
  });
}
