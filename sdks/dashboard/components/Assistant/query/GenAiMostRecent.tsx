/*
 * Offers a way back into recent conversations. The classic layout shows a title, a link to the
 * full history and a sideways row of pills; the redesigned one keeps just the link, with another
 * label. Presses go to the callbacks of the parent, which owns the history drawer and the question
 * being asked.
 */
import { ScrollView, View } from 'react-native';

import { titleCaseFormat } from '@core/format';
import { Icon } from '@core/models';
import { BorderGradient, Link, Text, Touchable, useHasLargeText } from '@ui';

import type { RecentPrompt } from '../../../services/genAi/adapters';
import { useAssistant } from '../useAssistant';

function GenAiMostRecentItem({ onPress, testID, title }: { onPress: () => void; testID: string; title: string }) {
  const { colors, getIcon, language, styles, theme } = useAssistant('genAiMostRecentItem');
  // One line of large text would hold only the question's first word.
  const numberOfLines = useHasLargeText() ? undefined : 1;
  // The border's radius of 20 times scale equals that of the pill in queryStyles.ts, so the two
  // curves must change together.
  return (
    <Touchable onPress={onPress} role="link" style={styles.container} testID={testID}>
      <BorderGradient borderRadius={20 * theme.scale} borderWidth={1} gradientColors={colors.gradients.form}>
        <View style={styles.pill}>
          <Text bodySmall numberOfLines={numberOfLines} style={styles.text}>
            {/* Spanish has no title case. */}
            {language === 'ES' ? title : titleCaseFormat(title)}
          </Text>
          <View style={styles.arrowHolder}>{getIcon(Icon.UP_RIGHT_ARROW, { style: styles.arrow })}</View>
        </View>
      </BorderGradient>
    </Touchable>
  );
}

interface GenAiMostRecentProps {
  /**
   * Expected to hold one entry per thread, since threadId serves as the key and as part of the
   * test ID. The parent leaves this component out when the list is empty, so there is no empty
   * state here.
   */
  mostRecents: RecentPrompt[];
  onRecentItemPress: (entry: RecentPrompt) => void;
  onViewAllHistoryPress: () => void;
}

export function GenAiMostRecent({ mostRecents, onRecentItemPress, onViewAllHistoryPress }: GenAiMostRecentProps) {
  const { content, getIconNode, isRedesigned, styles } = useAssistant('genAiMostRecent');
  // The redesigned header style is laid over the base one and overrides just the alignment and
  // margins.
  return (
    <View>
      <View style={[styles.header, isRedesigned && styles.headerRedesigned]}>
        {!isRedesigned && (
          <Text h5 role="heading" style={styles.title}>
            {content.viewAllHistoryTitle}
          </Text>
        )}
        <Link
          icon={getIconNode(Icon.ARROWS_LONG_RIGHT)}
          iconEnd
          label={isRedesigned ? content.recentHistoryNavigation : content.viewAllHistoryNavigation}
          onPress={onViewAllHistoryPress}
          styles={styles.link}
          testID="dashboard.genAiMostRecent.viewAll"
        />
      </View>
      {!isRedesigned && (
        <ScrollView
          contentContainerStyle={styles.row}
          horizontal
          keyboardShouldPersistTaps="always"
          showsHorizontalScrollIndicator={false}
          testID="dashboard.genAiMostRecent.scrollview"
        >
          {mostRecents.map((entry) => (
            <GenAiMostRecentItem
              key={entry.threadId}
              onPress={() => onRecentItemPress(entry)}
              testID={`dashboard.genAiMostRecent.mostRecentItem.${entry.threadId}`}
              title={entry.messageContent}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}
