import { ScrollView, View } from 'react-native';

import { CareGapStatus, Icon } from '@core/models';
import { Drawer, EmptyState, Illustration, Tabs } from '@ui';

import { useCareGapContext } from '../../CareGapContext';
import { CareGapCard } from '../../components/CareGapCard';
import { isClosed } from '../../utils/messages';
import { MessageRow } from './MessageRow';
import { subTitleDescription, TABS, tabTexts } from './tabs';
import { useCareGapMessageResult } from './useCareGapMessageResult';

export function CareGapTabs() {
  const { content, getIcon, styles } = useCareGapContext();
  const { closeDrawer, drawer, isBusy, messages, onAction, onTabSelect, openDrawer, selectedTab } =
    useCareGapMessageResult();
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
        {messages.length === 0 && (
          <EmptyState
            body={tabTexts(selectedTab, content).empty}
            illustration={<Illustration icon={getIcon(Icon.ARCHIVED)} />}
            title={content.noCareGapTabResults.title}
          />
        )}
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
