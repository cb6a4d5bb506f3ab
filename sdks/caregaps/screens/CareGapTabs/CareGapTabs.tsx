/*
 * Shows the care gaps in three tabs, with a drawer that holds the full card of the row last
 * pressed. `useCareGapMessageResult` keeps the selected tab and the drawer, and both the rows and
 * the card send their answers through its `onAction`. What a row can do depends on the handlers it
 * gets: archiving is offered on the available tab, and completed or closed messages do not open.
 */
import { ScrollView, View } from 'react-native';

import { CareGapStatus } from '@core/models';
import { Drawer, Tabs } from '@ui';

import { useCareGapContext } from '../../CareGapContext';
import { CareGapCard } from '../../components/CareGapCard';
import { isClosed } from '../../utils/messages';
import { MessageRow } from './MessageRow';
import { NoCareGapTabResults } from './NoCareGapTabResults';
import { subTitleDescription, TABS } from './tabs';
import { useCareGapMessageResult } from './useCareGapMessageResult';

export function CareGapTabs() {
  const { content, styles } = useCareGapContext();
  const { closeDrawer, drawer, isBusy, messages, onAction, onTabSelect, openDrawer, selectedTab } =
    useCareGapMessageResult();
  // `opened` can still be set while `isOpen` is false, so the card stays drawn during the closing.
  // It is undefined only until a row has been opened for the first time.
  const { isOpen, message: opened } = drawer;

  return (
    <View style={styles.careGapTabs.container}>
      <View>
        <Tabs
          onTabChange={({ tab }) => onTabSelect(tab)}
          tabs={TABS.map((tab) => ({ label: content.tabData[tab], tab, testID: `careGap.tabs.${tab}` }))}
        />
      </View>
      <ScrollView contentContainerStyle={styles.careGapTabs.list}>
        {messages.map((message) => (
          <MessageRow
            key={message.messageId}
            message={message}
            onArchive={selectedTab === 'available' ? () => onAction(message, CareGapStatus.ARCHIVED) : undefined}
            onPress={selectedTab === 'completed' || isClosed(message) ? undefined : () => openDrawer(message)}
            subtitle={subTitleDescription(selectedTab, message, content)}
          />
        ))}
        {messages.length === 0 && <NoCareGapTabResults selectedTab={selectedTab} />}
      </ScrollView>
      <Drawer onRequestClose={closeDrawer} title={content.careGap.title} visible={isOpen}>
        {opened && (
          <CareGapCard
            flat
            careGapDetails={opened}
            disabled={isBusy}
            onItemPress={(action) => onAction(opened, action)}
          />
        )}
      </Drawer>
    </View>
  );
}
