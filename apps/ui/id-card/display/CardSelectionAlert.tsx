/*
 * Asks for a choice when no card is selected, warns when several are, and draws nothing for
 * exactly one.
 */
import { Alert, Text } from '@microapps/ui';
import type { StyleProp, ViewStyle } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';

/** Tells what a choice of none or of several cards means. */
export function CardSelectionAlert({ count, style }: { count: number; style?: StyleProp<ViewStyle> }) {
  const { content, testId } = useIdCardComponentContext('cardSelectionAlert');
  // Stands after the hook because React needs the same hooks in each render, whatever the count.
  if (count === 1) return null;
  return count === 0 ? (
    <Alert style={style} testID={testId`info-alert`} type="info">
      <Text testID={testId`info-alert-text`}>{content.selectIdCardMessage}</Text>
    </Alert>
  ) : (
    <Alert style={style} testID={testId`warning-alert`} type="urgent">
      <Text testID={testId`warning-alert-text`}>{content.selectMultipleIdCardsWarning}</Text>
    </Alert>
  );
}
