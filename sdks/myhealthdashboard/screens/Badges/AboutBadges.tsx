/*
 * Shows badge groups as accordions with a card for each level. The groups are made by
 * getBadgeContent from the shared badge texts and the badges read from the service. An optional
 * badge id from the route moves its group to the front and expands it.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { Engagement } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { ScrollView, Text } from '@ui';

import { Badge } from '../../components/badges/Badge';
import { CardAccordion } from '../../components/badges/CardAccordion';
import { getBadgeContent } from '../../components/badges/getBadgeContent';
import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext, useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';

const { COMPLETED, INPROGRESS } = Engagement.BadgeStatus;

/** Every level of every badge. The badge that the member came from is open, and comes first. */
export function AboutBadges() {
  const { badgesService, content, styles } = useMyHealthDashboardContext('aboutBadges');
  const { badges } = useMyHealthDashboardContextOnly().content;
  // The route can be opened without params, as the details button of the badges overview does, so
  // the fallback keeps the destructuring from failing.
  const { badgeId } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.ABOUT_BADGES>>().params ?? {};
  const [readBadges] = useAsyncResource(badgesService.getBadges);
  const groups = getBadgeContent(badges, readBadges());
  // Two filters with opposite tests keep each group once and leave the rest in order: groups a, b,
  // c with badgeId b become b, a, c. Without an id the order is unchanged and no group starts
  // open.
  const ordered = [...groups.filter(({ id }) => id === badgeId), ...groups.filter(({ id }) => id !== badgeId)];
  // Only completed and in-progress levels have a text; a level with another status, or with none,
  // gets undefined.
  const statusTexts: Partial<Record<string, string>> = {
    [COMPLETED]: content.completed,
    [INPROGRESS]: content.inProgress,
  };

  // The accordion key is the group's id, while levels are keyed by their code.
  return (
    <ScrollView>
      <View style={styles.headerContainer}>
        <Text h2 role="heading" style={styles.title}>
          {content.title}
        </Text>
        <Text>{content.description}</Text>
      </View>
      <View style={styles.divider} />
      {ordered.map((group) => (
        <CardAccordion
          expanded={group.id === badgeId}
          illustrationName={group.illustrationName}
          key={group.id}
          label={group.title}
        >
          {group.badges.map((level) => (
            <Badge
              description={level.description}
              id={level.id}
              key={level.code}
              progressLevel={level.progressLevel}
              status={statusTexts[level.status ?? '']}
              statusStyle={level.status === COMPLETED ? styles.statusColor : undefined}
              title={level.title}
            />
          ))}
        </CardAccordion>
      ))}
    </ScrollView>
  );
}
