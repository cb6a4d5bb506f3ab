/*
 * Draws the notice above a result list: a picture, a heading, a Markdown message and, where chat
 * is on offer, a link to a live agent. The hook beside it picks the message and decides on the
 * link; this component only lays them out. With no message it draws nothing.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { Link, NoResultsFound, Text } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import { type SearchResultAlertsProps, useSearchResultAlerts } from './useSearchResultAlerts';

/** Says over the results that a search found nothing, or only farther away. */
export function SearchResultAlerts(props: SearchResultAlertsProps) {
  const { alertContent, content, getIconNode, onLiveChatPress, showChatLiveAgentLink, styles, testId } =
    useSearchResultAlerts(props);
  // Called before the early return, because React needs the same hooks in the same order on every
  // render. Without an alert there is no text to announce.
  const liveRegion = useAnnouncement(alertContent ? content.noResults : '');
  if (!alertContent) return null;

  return (
    <View {...liveRegion} role="status" style={styles.noResultsContainer}>
      <View style={styles.noResultImageContainer}>
        <NoResultsFound style={styles.noResultImageContainer} />
      </View>
      <View style={styles.noResultsTextContainer}>
        <Text h5 role="heading">
          {content.noResults}
        </Text>
        <MarkdownRenderer content={alertContent} />
        {showChatLiveAgentLink && (
          <Link
            icon={getIconNode(Icon.CHAT)}
            iconEnd
            label={content.chatWithLiveAgent}
            onPress={onLiveChatPress}
            testID={testId`chatWithLiveAgent`}
          />
        )}
      </View>
    </View>
  );
}
