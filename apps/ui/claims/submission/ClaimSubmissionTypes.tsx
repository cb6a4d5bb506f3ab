/*
 * Lays out the submission cards of display type `single` as stacked cards with a header, a
 * description and a full-width button. `useSubmissionCards` supplies the data and the press
 * handler, and the sheet decides whether the cards stand side by side or stack. The `tags` that
 * the hook also returns are not shown here.
 */
import { Button, StackedCard, Text, useLargeText } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useSubmissionCards } from './useSubmissionCards';

/** A card for each kind of claim. */
export function ClaimSubmissionTypes() {
  // `content.defaultButton` is the label for cards without one. The accessibility label joins it
  // with the title, so that buttons with the same label can still be told apart.
  const { content, styles, testId } = useClaimsMicroappContext('claimSubmissionTypes');
  const cards = useSubmissionCards('single');
  // With large text the header drops its icon, which leaves the whole line to the title.
  const isLarge = useLargeText();
  return (
    <View style={styles.cardList} testID={testId`card-list`}>
      {cards.map(({ analyticsProperties, buttonLabel, cardCode, description, icon, onPress, title }) => (
        <StackedCard
          backgroundColor="Schemes/Surface Container Lowest"
          key={cardCode}
          style={styles.card}
          testID={testId`card-${cardCode}`}
          variant="outlined"
        >
          <StackedCard.Header icon={isLarge ? undefined : icon} title={title} />
          <StackedCard.Divider />
          <StackedCard.Content style={styles.description}>
            <Text color="Schemes/On Surface Variant" testID={testId`card-${cardCode}-description`}>
              {description}
            </Text>
          </StackedCard.Content>
          <StackedCard.Actions>
            <View style={styles.button}>
              <Button
                accessibilityLabel={`${buttonLabel ?? content.defaultButton}, ${title}`}
                analytics="claimSubmissionTypes.cardPress"
                analyticsProperties={analyticsProperties}
                expand
                icon="arrow-right"
                iconRight
                label={buttonLabel ?? content.defaultButton}
                onPress={onPress}
                testID={testId`card-${cardCode}-button`}
              />
            </View>
          </StackedCard.Actions>
        </StackedCard>
      ))}
    </View>
  );
}
