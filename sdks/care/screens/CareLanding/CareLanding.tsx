/*
 * Draws the care center from the list that useCareLanding has already filtered and ordered. It
 * chooses only between the empty state and the cards.
 */
import { CTACard, EmptyState, ScrollView } from '@ui';

import { useCareContext } from '../../CareContext';
import { useCareLanding } from './useCareLanding';

export function CareLanding() {
  const { content, getIllustration, styles } = useCareContext('careLanding');
  // Cards that are not shown have been removed by now, so a length of zero means the empty state.
  const cards = useCareLanding();

  return (
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
      {cards.length === 0 && <EmptyState body={content.emptyBody} title={content.emptyTitle} />}
      {cards.map(({ body, illustration, onPress, testID, title }) => (
        <CTACard
          key={illustration}
          icon={getIllustration(illustration)}
          onPress={onPress}
          subtitle={body}
          testID={testID}
          title={title}
        />
      ))}
    </ScrollView>
  );
}
