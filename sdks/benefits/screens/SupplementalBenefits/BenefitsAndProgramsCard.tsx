/*
 * Draws a card with a heading, a bulleted list from the content and a link whose press goes back
 * to the parent.
 */
import { View } from 'react-native';

import { ArrowLink, Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';

export function BenefitsAndProgramsCard({ onLinkPress }: { onLinkPress: () => void }) {
  const {
    content: { benefitsAndProgramsCard: content },
    styles: { parts, supplementalBenefits: styles },
  } = useBenefitsContextOnly();
  // The bullet is hidden from screen readers, so they speak just the item's text. Items are their
  // own keys and therefore have to differ from one another.
  return (
    <Card flat styles={parts.card} testID="benefits.benefitsAndProgramsCard">
      <Text h4 role="heading">
        {content.title}
      </Text>
      <Text bodySmall>{content.description}</Text>
      <View style={parts.stack}>
        {content.items.map((item) => (
          <View key={item} style={styles.cell}>
            <Text aria-hidden style={styles.bullet}>
              {content.bullet}
            </Text>
            <Text bodySmall style={styles.bulletText}>
              {item}
            </Text>
          </View>
        ))}
      </View>
      <ArrowLink small label={content.linkText} onPress={onLinkPress} />
    </Card>
  );
}
