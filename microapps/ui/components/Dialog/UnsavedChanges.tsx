import { NavigationContext } from '@react-navigation/native';

import { useHoldBack } from '@core/navigation/useHoldBack';
import { InCoveredScreen } from '@platform/windows';

import { useComponentsContent } from '../../content';
import { Text } from '../Text/Text';
import { Dialog } from './Dialog';

/** Asks before the member leaves a screen by Back or by a tab that would lose what they have given. */
export function UnsavedChanges({ when }: { when: boolean }) {
  const content = useComponentsContent('unsavedChanges');
  const { isCovered, isLeaving, leave, stay } = useHoldBack(when);
  return (
    // A tab can close the whole flow while another screen lies over this one, where the question must be seen.
    <NavigationContext value={undefined}>
      <InCoveredScreen value={isCovered}>
        <Dialog
          actions={[
            { label: content.leave, onPress: leave },
            { label: content.stay, onPress: stay },
          ]}
          onDismiss={stay}
          testID="unsavedChanges"
          title={content.title}
          visible={isLeaving}
        >
          <Text>{content.message}</Text>
        </Dialog>
      </InCoveredScreen>
    </NavigationContext>
  );
}
