/*
 * Shows the member's earlier conversations by month in a drawer and hands the pressed one back to
 * the caller. The frame and title render outside the error boundary, while the list inside it
 * reads the history, so a failed read leaves the drawer and its close control in place.
 */
import { View } from 'react-native';

import { formatDate } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { Drawer, NavigationLink, Text } from '@ui';

import type { RecentPrompt } from '../../../services/genAi/adapters';
import { GenAiErrorBoundary } from '../GenAiErrorBoundary';
import { useAssistant } from '../useAssistant';
import { oncePerThread } from './useGenAiQuery';

/**
 * The limit is sent with the request and counts prompts, so fewer conversations may appear once
 * each thread is reduced to one entry.
 */
const HISTORY_LIMIT = 50;

interface GenAiHistoryDrawerProps {
  isVisible: boolean;
  onItemPress: (entry: RecentPrompt) => void;
  onRequestClose: () => void;
}

/**
 * Reading the resource here, below the boundary, is what lets a thrown error reach it; moved up
 * into GenAiHistoryDrawer, the read would escape it.
 */
function Conversations({ onItemPress }: Pick<GenAiHistoryDrawerProps, 'onItemPress'>) {
  const { genAiService, styles } = useAssistant('genAiHistoryDrawer');
  const [readHistory] = useAsyncResource(genAiService.getGenAiMostRecentPrompts, { limit: HISTORY_LIMIT });
  // Threads are reduced within each month, which keeps threadId unique among the sibling keys.
  return readHistory().events.map(({ month, transactions }) => (
    <View key={month} style={styles.month}>
      <Text h6 role="heading" style={styles.monthName}>
        {month}
      </Text>
      {oncePerThread(transactions).map((entry) => (
        <NavigationLink
          key={entry.threadId}
          inverted
          label={entry.messageContent}
          onPress={() => onItemPress(entry)}
          styles={styles.navigationLink}
          subtitle={formatDate(entry.timestamp)}
        />
      ))}
    </View>
  ));
}

export function GenAiHistoryDrawer({ isVisible, onItemPress, onRequestClose }: GenAiHistoryDrawerProps) {
  const { content, styles, theme } = useAssistant('genAiHistoryDrawer');
  return (
    <Drawer
      inverted
      onRequestClose={onRequestClose}
      styles={styles.drawer}
      testID="dashboard.genAiHistoryDrawer"
      title={content.historyTitle}
      visible={isVisible}
    >
      <GenAiErrorBoundary expectedHeight={240 * theme.scale}>
        <Conversations onItemPress={onItemPress} />
      </GenAiErrorBoundary>
    </Drawer>
  );
}
