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

/** Whether a link has this parameter, or the address of the web page that it is to show. */
const hasParam = (param: string, query: Query): boolean =>
  Object.keys(query).some((name) => name.toLowerCase() === param) ||
  [query.uri ?? []].flat().some((uri) => hasParam(param, parseUrl(uri).query));

/** Anyone can write a link. What only our own screens may ask for, they add to it later. */
export function restrictLink(appUrl: string): string {
  const { pathname, query } = parseUrl(appUrl);
  // The key signs its bearer on to a visit. There the member gets one of their own.
  if (hasParam('virtualcaressokey', query)) return AppUrl.VIRTUAL_CARE_HUB;
  // The same with the coach. Other links may have one of a campaign.
  if ('uri' in query && hasParam('sid', query)) return restrictLink(withQuery(pathname, { ...query, uri: undefined }));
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
