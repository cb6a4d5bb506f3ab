/*
 * Draws the card of one EOB type: its description with links inside the text, an alert if needed,
 * and the button that leads on. The card type picks the texts and is handed to useEobLandingCard,
 * which returns the loading state and the handlers.
 */
import { formatLabelJsx } from '@core/format';
import { Button, Card, InlineAlert, SubsectionHeader, Text } from '@ui';

import { InlineLink } from '../../components/InlineLink';
import type { EobCardType } from './eobCards';
import { useEobLandingCard } from './useEobLandingCard';

export function EobLandingCard({ cardType }: { cardType: EobCardType }) {
  const {
    content,
    loading,
    loadingFailed,
    noAvailableEob,
    onContactUsLinkPress,
    onIDCardLinkPress,
    onNavigateToPress,
    styles,
  } = useEobLandingCard(cardType);
  const { buttonLabel, description, title } = content.cards[cardType];
  // For the dental card this gives claims.eobCenter.EOB_DENTAL. The button uses a prefix of its
  // own.
  const id = `claims.eobCenter.${cardType}`;
  const alertStyles = { container: styles.inlineAlertContainer };

  // The keys are the placeholders a description may contain. Without a handler for the ID card,
  // its words appear as plain text, so the sentence still reads in full.
  const values = {
    contactUsLink: (
      <InlineLink
        label={content.linkInDescriptionContactUs}
        onPress={onContactUsLinkPress}
        testID={`${id}.contactUsLink`}
      />
    ),
    idCardLink: onIDCardLinkPress ? (
      <InlineLink label={content.linkInDescriptionIdCard} onPress={onIDCardLinkPress} testID={`${id}.idCardLink`} />
    ) : (
      content.linkInDescriptionIdCard
    ),
    noteBold: <Text h5>{content.noteText}</Text>,
  };

  // A failed load hides the notice that there are no EOBs, so at most one alert shows. The button
  // is disabled by noAvailableEob, not by the failure itself.
  return (
    <>
      <SubsectionHeader testID={`${id}.title`} title={title} />
      <Card flat styles={{ container: styles.cardContainer }}>
        <Text>{formatLabelJsx(description, values)}</Text>
        {loadingFailed && (
          <InlineAlert styles={alertStyles} type="error">
            <Text bodySmall>{content.apiEobSummaryCallFailed}</Text>
          </InlineAlert>
        )}
        {!loadingFailed && noAvailableEob && <InlineAlert styles={alertStyles}>{content.noAvailableEob}</InlineAlert>}
        <Button
          disabled={noAvailableEob}
          inverted
          loading={loading}
          onPress={onNavigateToPress}
          small
          testID={`claims.eobLandingCard.card-${cardType}`}
          title={buttonLabel}
        />
      </Card>
    </>
  );
}
