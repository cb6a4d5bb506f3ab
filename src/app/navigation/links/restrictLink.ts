import { AppUrl, isOfEnumType } from '@core/models';
import * as Chat from '@core/models/chat';

import { parseUrl, type Query, withQuery } from './appPath';

/** A suggestion, and what the chat says at once in the member's name, when a screen of ours asks it to. */
const WORDS = ['draft', 'initialQuery', 'intentText'];

const isTopic = isOfEnumType(Chat.ChatTopicName);
const isTopicCode = isOfEnumType(Chat.ChatTopicCode);

/** A link may call an agent and suggest words to the member, but not speak in their name to the bot or the agent. */
function restrictChat(query: Query): Query {
  const { livePerson, topic, topicCode } = query;
  const draft = WORDS.flatMap((name) => query[name] ?? []).join(' ');
  return {
    livePerson,
    ...(isTopic(topic) && { topic }),
    ...(isTopicCode(topicCode) && { topicCode }),
    ...(draft && { draft }),
  };
}

/** The key signs its bearer on to a visit. It can also be in the address of a web page that the link is to show. */
const namesVisit = (query: Query): boolean =>
  Object.keys(query).some((name) => name.toLowerCase() === 'virtualcaressokey') ||
  [query.uri ?? []].flat().some((uri) => namesVisit(parseUrl(uri).query));

/** Anyone can write a link. What only our own screens may ask for, they add to it later. */
export function restrictLink(appUrl: string): string {
  const { pathname, query } = parseUrl(appUrl);
  // There the member gets a key of their own.
  if (namesVisit(query)) return AppUrl.VIRTUAL_CARE_HUB;
  switch (pathname.toLowerCase()) {
    case AppUrl.CHATBOT:
      return withQuery(pathname, restrictChat(query));
    case AppUrl.FIND_CARE_SEARCH:
      // It would be the title of the results.
      return 'query' in query ? withQuery(pathname, { ...query, query: undefined }) : appUrl;
    default:
      return appUrl;
  }
}
