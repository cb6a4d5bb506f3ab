/*
 * Shows the alerts of the page as a list and has screen readers announce the last one. Closing one
 * removes it from the shared alert context, which renders the list again.
 */
import { Alert, LiveRegion, Text } from '@microapps/ui';
import { View } from 'react-native';

import { useIdCardComponentContext } from '../useIdCardComponentContext';
import { useAlertContext } from './AlertContext';

/** The page's alerts, in the order in which they came. */
export function AlertRenderer() {
  const { styles, testId } = useIdCardComponentContext('alertRenderer');
  const { alerts, removeAlert } = useAlertContext();
  // An alert counts as enabled unless it says otherwise. The live region is rendered even when
  // none is left, because screen readers announce changes inside a region that is already there.
  const shown = [...alerts.values()].filter(({ isEnabled = true }) => isEnabled);
  return (
    <LiveRegion message={shown.at(-1)?.content ?? ''} politeness="polite">
      {shown.length > 0 && (
        <View style={styles.container}>
          {shown.map(({ content, dismissible = true, id, type }) => (
            <Alert
              key={id}
              onClose={dismissible ? () => removeAlert(id) : undefined}
              testID={testId`${id}-alert`}
              type={type}
            >
              <Text testID={testId`${id}-alert-text`}>{content}</Text>
            </Alert>
          ))}
        </View>
      )}
    </LiveRegion>
  );
}
