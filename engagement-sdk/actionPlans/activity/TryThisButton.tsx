/*
 * Draws the large primary button for trying an activity, with flex 0 so that it does not grow.
 */
import { Button, ButtonType } from '@components';

export const TryThisButton = ({ onPress, text }: { onPress: () => void; text: string }) => (
  <Button
    buttonText={text}
    onPress={onPress}
    styleOverrides={{ stretchGuard: { flex: 0 } }}
    testID="engagement.actionPlans.tryThis"
    type={ButtonType.LARGE_PRIMARY_ACTIVE}
  />
);
