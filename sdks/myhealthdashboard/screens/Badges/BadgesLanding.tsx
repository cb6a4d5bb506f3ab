/*
 * Lists the member's badges with their progress, each card leading to the detailed badge screen.
 * The hook reads the badges and prepares the two ways there, and the component only lays them out.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { Button, Card, ScrollView, Text, Touchable } from '@ui';

import { Badge } from '../../components/badges/Badge';
import { Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

/**
 * Calls the reader during render, so the component receives the badges themselves and not a
 * reader.
 */
function useBadgesLanding() {
  const { badgesService, content, navigation, styles, testId } = useMyHealthDashboardContext('badgesLanding');
  const [readBadges] = useAsyncResource(badgesService.getBadges);
  return {
    badges: readBadges(),
    content,
    // The id makes the target open this badge's group and put it first.
    onBadgePress: (badgeId: string) => navigation.navigate(Screen.ABOUT_BADGES, { badgeId }),
    // Leaves the id out, so the target keeps its normal order with all groups closed.
    onViewBadgeDetailsPress: () => navigation.navigate(Screen.ABOUT_BADGES),
    styles,
    testId,
  };
}

/**
 * Progress is passed in two forms: the percentage as it is, and a label made from the badge's
 * notes. With 30 points earned of 100, formatLabel receives 30 as earnedPoints and 100 as
 * targetPoints. The badge's id serves as list key and press argument, so it has to be unique in
 * the list.
 */
export function BadgesLanding() {
  const { badges, content, onBadgePress, onViewBadgeDetailsPress, styles, testId } = useBadgesLanding();

  return (
    <ScrollView>
      <Text h2 role="heading" style={styles.title}>
        {content.title}
      </Text>
      <Text style={styles.description}>{content.description}</Text>
      <View style={styles.divider} />
      <View style={styles.innerContainer}>
        {badges.map((badge) => (
          <View key={badge.id} style={styles.badgeContainer}>
            <Touchable onPress={() => onBadgePress(badge.id)} role="link" testID={testId`badge.${badge.id}`}>
              <Card>
                <Badge
                  description={badge.description}
                  id={badge.id}
                  progress={badge.progressPercentage}
                  progressLabel={formatLabel(badge.notes, {
                    earnedPoints: badge.earnedPoints,
                    targetPoints: badge.targetPoints,
                  })}
                  progressLevel={badge.progressLevel}
                  statusLabel={badge.statusLabel}
                  title={badge.name}
                />
              </Card>
            </Touchable>
          </View>
        ))}
        <Button onPress={onViewBadgeDetailsPress} testID={testId`details`} title={content.viewBadgeDetails} />
      </View>
    </ScrollView>
  );
}
