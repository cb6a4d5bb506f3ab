import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { CareGapStatus, Icon } from '@core/models';
import { EmptyState, Illustration, Link, ScrollView, Text } from '@ui';

import { useCareGapContext } from '../../CareGapContext';
import { CareGapCard } from '../../components/CareGapCard';
import { Screen } from '../../contract';
import { useCareGapResults } from '../../hooks/useCareGapResults';
import { CAREGAP_TAGS } from '../../tags';
import { isClosed } from '../../utils/messages';

export function CareGapLanding() {
  const { careGapService, content, getIcon, navigation, styles } = useCareGapContext();
  useAnalyticsOnFocus({ tag: CAREGAP_TAGS.STATES.CAREGAP_LANDING });
  const { careGapMessages, isBusy, onItemPress } = useCareGapResults(careGapService.getPendingCareGapMessages);
  const unanswered = careGapMessages.messageInfo.availableMessages
    .filter((message) => message.status === CareGapStatus.OPEN && !isClosed(message))
    .sort((a, b) => a.rank - b.rank);

  return (
    <ScrollView style={styles.careGapLanding.container}>
      <View style={styles.careGapLanding.header}>
        <Text h3 role="heading" style={styles.careGapLanding.title}>
          {content.careGapLanding.title}
        </Text>
        <Link
          icon={getIcon(Icon.SORTING_OPTIONS)}
          label={content.careGapLanding.manageAll}
          onPress={() => navigation.navigate(Screen.TABPAGE)}
          testID="careGap.landing.manageAll"
        />
      </View>
      {unanswered.map((message) => (
        <CareGapCard
          key={message.messageId}
          careGapDetails={message}
          disabled={isBusy}
          onItemPress={(action) => void onItemPress(message, action)}
        />
      ))}
      {unanswered.length === 0 && (
        <EmptyState
          body={content.noCareGap.description}
          illustration={<Illustration icon={getIcon(Icon.HEART_HEALTH)} />}
          title={content.noCareGap.title}
        />
      )}
    </ScrollView>
  );
}
