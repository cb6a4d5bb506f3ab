/*
 * Draws one virtual care card: a heading with an illustration, a body text and one small button.
 * The caller supplies texts, handler and button state through VirtualCareCardContent, so the card
 * holds no state of its own. The button's spoken label joins its own label with the title, since
 * several cards can share the same label.
 */
import { View } from 'react-native';

import { Button, Card, Circle, Text, useHasLargeText } from '@ui';

import { useCareContext } from '../../CareContext';
import type { CareIllustration } from '../../illustrations';

export interface VirtualCareCardContent {
  body: string;
  button: {
    /** Leaves the app. */
    externalLink?: boolean;
    label: string;
    loading?: boolean;
    onButtonPress: () => void;
    testId: string;
  };
  /**
   * VirtualCareHub also uses this as the list key, so two cards shown together need different
   * illustrations.
   */
  illustration: CareIllustration;
  title: string;
}

export function VirtualCareCard({ cardContent }: { cardContent: VirtualCareCardContent }) {
  const { getIllustration, styles, theme } = useCareContext('virtualCareCard');
  const { body, button, illustration, title } = cardContent;
  // With large text the illustration is dropped, which leaves the whole heading row to the title.
  const showsIllustration = !useHasLargeText();
  return (
    <Card>
      <View style={styles.heading}>
        {showsIllustration && (
          <Circle color={theme.colorScheme.utility5} innerSize={26} size={48}>
            {getIllustration(illustration, { style: styles.illustration })}
          </Circle>
        )}
        <Text h4 role="heading" style={styles.title}>
          {title}
        </Text>
      </View>
      <Text bodySmall style={styles.body}>
        {body}
      </Text>
      <Button
        accessibilityLabel={`${button.label}, ${title}`}
        external={button.externalLink}
        inverted
        loading={button.loading}
        onPress={button.onButtonPress}
        small
        styles={{ container: styles.button }}
        testID={button.testId}
        title={button.label}
      />
    </Card>
  );
}
