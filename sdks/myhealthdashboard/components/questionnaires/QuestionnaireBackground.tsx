/*
 * Fills its parent with the color that cardLookOf gives for a questionnaire, and draws the
 * matching illustration at the bottom edge unless the text is large.
 */
import { StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@ui';

import { useMyHealthDashboardContextOnly } from '../../MyHealthDashboardContext';
import { cardLookOf } from './cardLook';

/** Lies behind white text. The drawing stands at the foot, and makes way for large text. */
export function QuestionnaireBackground({ questionnaireId }: { questionnaireId: string }) {
  const { getIllustration } = useMyHealthDashboardContextOnly();
  const hasLargeText = useHasLargeText();
  // The ratio sets the height from the full width; what rises above the card is cut off by the
  // overflow rule below.
  const { aspectRatio, backgroundColor, illustration } = cardLookOf(questionnaireId);
  return (
    <View style={[StyleSheet.absoluteFill, styles.background, { backgroundColor }]}>
      {!hasLargeText && <View style={{ aspectRatio }}>{getIllustration(illustration)}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ background: { justifyContent: 'flex-end', overflow: 'hidden' } });
