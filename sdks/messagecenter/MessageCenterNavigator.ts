/*
 * Maps each screen of the message center to its component and its title, and builds one stack from
 * them. The stack gets its context through the hook it is given, so it has to be rendered inside
 * the message center's provider. Titles are functions of that context rather than fixed strings.
 */
import { createFeatureStack } from '@core/navigation';

import type { MessageCenterContent } from './content';
import { type MessageCenterParamList, Screen } from './contract';
import { type MessageCenterContextValue, useMessageCenterContextOnly } from './MessageCenterContext';
import { ComposeMessage } from './screens/ComposeMessage/ComposeMessage';
import { GrievancesAppealsContactInfo } from './screens/GrievancesAppeals/GrievancesAppealsContactInfo';
import { GrievancesAppealsMoreDetails } from './screens/GrievancesAppeals/GrievancesAppealsMoreDetails';
import { GrievancesAppealsOverview } from './screens/GrievancesAppeals/GrievancesAppealsOverview';
import { GrievancesAppealsPreview } from './screens/GrievancesAppeals/GrievancesAppealsPreview';
import { MessageDetail } from './screens/MessageDetail/MessageDetail';
import { Summary } from './screens/Summary/Summary';

/**
 * Reads the title from the content in the context, so texts supplied there show up in the header.
 * The key type lets the compiler reject a name that has no title.
 */
const titled =
  (name: keyof MessageCenterContent['screenTitles']) =>
  ({ content }: MessageCenterContextValue) =>
    content.screenTitles[name];

/**
 * Shared by the four steps of a grievance, so the header stays the same from one to the next.
 */
const title = titled('grievancesAppeals');

export const MessageCenterNavigator = createFeatureStack<MessageCenterContextValue, MessageCenterParamList>(
  useMessageCenterContextOnly,
  {
    [Screen.SUMMARY]: { getComponent: () => Summary, title: titled('summary') },
    [Screen.MESSAGE_DETAIL]: { getComponent: () => MessageDetail, title: titled('detail') },
    [Screen.COMPOSE_MESSAGE]: {
      about: ['categoryId', 'subcategoryId', 'messageId'],
      getComponent: () => ComposeMessage,
      title: titled('compose'),
    },
    [Screen.GRIEVANCE_APPEAL_OVERVIEW]: { getComponent: () => GrievancesAppealsOverview, title },
    [Screen.GRIEVANCE_APPEAL_CONTACT_INFO]: { getComponent: () => GrievancesAppealsContactInfo, title },
    [Screen.GRIEVANCE_APPEAL_MORE_DETAILS]: { getComponent: () => GrievancesAppealsMoreDetails, title },
    [Screen.GRIEVANCE_APPEAL_PREVIEW]: { getComponent: () => GrievancesAppealsPreview, title },
  },
);
