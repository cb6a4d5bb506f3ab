/*
 * Draws notices and care messages as rows of icon and text, one list at a time. The hook decides
 * which tabs exist and in what order; this component only remembers which one is shown. Tabs
 * appear when there are two to switch between, and an empty state when there are none.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { Icon, ProviderFinder } from '@core/models';
import { ContentRenderer, EmptyState, ScrollView, Tabs, Text } from '@ui';

import type { AlertEntry } from '../../components/Alerts/useAlertsContent';
import { type MessagesAndNoticesProps, Tab, useMessagesAndNotices } from './useMessagesAndNotices';

export function MessagesAndNoticesContent(props: MessagesAndNoticesProps) {
  const { content, getIcon, messages, notices, onLinkAction, styles, tabs } = useMessagesAndNotices(props);
  // Opens on the first tab, so the order given by the hook decides which list is seen first.
  // Without tabs this is undefined, and neither list is drawn.
  const [shown, setShown] = useState(tabs[0]?.key);

  const row = (key: string, text: ReactNode, isError = false) => (
    <View key={key} style={styles.noticeContainer}>
      {getIcon(isError ? Icon.ERROR : Icon.INFO, { style: isError ? styles.errorInfoIcon : styles.noticeIcon })}
      <View style={styles.contentContainerText}>{text}</View>
    </View>
  );
  // Plain strings become a simple text, anything else goes through the content renderer, which
  // must not scroll by itself as the rows already sit in a scroll view.
  const alertRow = ({ content: text, id }: AlertEntry) =>
    row(
      id,
      typeof text === 'string' ? (
        <Text testID={id}>{text}</Text>
      ) : (
        <ContentRenderer content={text} linkAction={onLinkAction} noScrollView styles={{ text: styles.alertText }} />
      ),
      ProviderFinder.errorAlertIds.includes(id),
    );

  return (
    <>
      {tabs.length > 1 && <Tabs onTabChange={({ key }) => setShown(key)} tabs={tabs} />}
      <ScrollView>
        {shown === Tab.NOTICES && notices.map(alertRow)}
        {shown === Tab.MESSAGES && messages.map(({ id, text }) => row(id, <Text>{text}</Text>))}
        {tabs.length === 0 && <EmptyState title={content.empty} />}
      </ScrollView>
    </>
  );
}
