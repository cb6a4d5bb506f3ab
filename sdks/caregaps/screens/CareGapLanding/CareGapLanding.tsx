/*
 * Shows the unanswered care gaps as cards under a heading, with a link to the screen that manages
 * all of them, or an empty state when none is left. `useCareGapLanding` supplies the data and the
 * handlers. A card reports only the action, and the message it belongs to is added here.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Link, ScrollView, Text, useFocusAfterRemoval } from '@ui';

import { CareGapCard } from '../../components/CareGapCard';
import { NoCareGap } from './NoCareGap';
import { useCareGapLanding } from './useCareGapLanding';

export function CareGapLanding() {
  const { content, getIcon, isBusy, onItemPress, onManageAllPress, styles, unanswered } = useCareGapLanding();
  // The count tells the hook when a card has gone. The one heading takes `listRef` while cards
  // remain and `emptyRef` once there are none.
  const { emptyRef, listRef } = useFocusAfterRemoval(unanswered.length);
  return (
    <ScrollView style={styles.container}>
      <View style={styles.header}>
        <Text ref={unanswered.length > 0 ? listRef : emptyRef} h3 role="heading" style={styles.title}>
          {content.title}
        </Text>
        <Link
          icon={getIcon(Icon.SORTING_OPTIONS)}
          label={content.manageAll}
          onPress={onManageAllPress}
          testID="careGap.landing.manageAll"
        />
      </View>
      {unanswered.map((message) => (
        <CareGapCard
          key={message.messageId}
          careGapDetails={message}
          disabled={isBusy}
          onItemPress={(action) => onItemPress(message, action)}
        />
      ))}
      {unanswered.length === 0 && <NoCareGap />}
    </ScrollView>
  );
}
