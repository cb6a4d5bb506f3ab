/*
 * Gathers the two lists of the screen, alerts as notices and care messages from the service, and
 * derives the tabs from what they hold. A list without entries gets no tab, so the number of tabs
 * tells the screen whether to show a switch, a single list or the empty state.
 */
import { ProviderFinder } from '@core/models';
import { readOr, useAsyncResource } from '@core/sdk';

import { useAlertLinks } from '../../components/Alerts/useAlerts';
import { useAlertsContent } from '../../components/Alerts/useAlertsContent';
import { useAlertsRequest, useGetAlerts } from '../../components/Alerts/useGetAlerts';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';

export type MessagesAndNoticesProps = ProviderFinderParamList[Screen.MESSAGES_AND_NOTICES];

export enum Tab {
  MESSAGES = 'MESSAGES',
  NOTICES = 'NOTICES',
}

export function useMessagesAndNotices(props: MessagesAndNoticesProps) {
  const { content, getIcon, providerFinderService, styles } = useProviderFinderContext('messagesAndNotices');
  const { alerts } = useGetAlerts(useAlertsRequest(props));
  // Messages handed over in the route follow the fetched alerts and are turned into content in the
  // same way.
  const notices = useAlertsContent([...alerts, ...(props.messages ?? [])], props);
  const [readMessages] = useAsyncResource(providerFinderService.getCareMessages, {});
  const { messages } = readOr(readMessages, { messages: [] });

  const tabs = [
    { isShown: notices.length > 0, key: Tab.NOTICES, label: props.name },
    { isShown: messages.length > 0, key: Tab.MESSAGES, label: content.messages },
  ].filter(({ isShown }) => isShown);
  // Notices stand first as built. Any other priority, or none, turns the order to messages, then
  // notices; with a single tab nothing changes. `filter` made a new array, so reversing in place
  // touches nothing else.
  if (props.tabPriority !== ProviderFinder.AlertType.NOTICES) tabs.reverse();

  return { content, getIcon, messages, notices, onLinkAction: useAlertLinks(), styles, tabs };
}
