/*
 * Shows the submission cards of display type `group` as horizontal cards in one tinted surface,
 * each with a text button. `useSubmissionCards` supplies the texts, icon, tags and press handler,
 * so this component only lays them out. With no such cards it renders nothing at all.
 */
import { HorizontalCard, Surface } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';
import { useSubmissionCards } from './useSubmissionCards';

/** Other ways to get money back. */
export function ClaimSubmissionActions() {
  // `content.defaultButton` steps in when a card has no label of its own. As cards can then share
  // a label, the accessibility label adds the title to tell them apart.
  const { analyticsId, content, styles, testId } = useClaimsMicroappContext('claimSubmissionActions');
  const cards = useSubmissionCards('group');
  // Has to stay below the hooks, which must run in the same order on each render. Without it an
  // empty list would leave a padded, coloured box.
  if (cards.length === 0) return null;
  return (
    <Surface
      backgroundColor="Schemes/Surface Container High"
      style={styles.container}
      testID={testId`actions-container`}
    >
      {cards.map(({ analyticsProperties, buttonLabel, cardCode, description, icon, onPress, tags, title }) => (
        <HorizontalCard key={cardCode} testID={testId`actions-card-${cardCode}`} variant="elevated">
          <HorizontalCard.Content
            buttons={[
              {
                accessibilityLabel: `${buttonLabel ?? content.defaultButton}, ${title}`,
                analytics: analyticsId`cardPress`,
                analyticsProperties,
                icon: 'eye-outline-2',
                label: buttonLabel ?? content.defaultButton,
                onPress,
                testID: testId`actions-link-${cardCode}`,
                variant: 'text',
              },
            ]}
            icon={icon}
            subtitle={description}
            subtitleTestID={testId`actions-description-${cardCode}`}
            tags={tags}
            title={title}
            titleTestID={testId`actions-title-${cardCode}`}
          />
        </HorizontalCard>
      ))}
    </Surface>
  );
}
