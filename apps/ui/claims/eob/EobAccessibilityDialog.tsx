import { type ButtonProps, Dialog, Text } from '@microapps/ui';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface EobAccessibilityDialogProps {
  onAccessiblePdfPress: () => void;
  onDismiss: () => void;
  onStandardPdfPress: () => void;
  visible: boolean;
}

/** Asks for the form of a document before it is downloaded. */
export function EobAccessibilityDialog({
  onAccessiblePdfPress,
  onDismiss,
  onStandardPdfPress,
  visible,
}: EobAccessibilityDialogProps) {
  const { content, testId } = useClaimsMicroappContext('eobAccessibilityDialog');
  const toAction = (label: string, onPress: () => void): ButtonProps => ({
    label,
    onPress() {
      onPress();
      onDismiss();
    },
  });
  return (
    <Dialog
      actions={[
        toAction(content.accessiblePdfButton, onAccessiblePdfPress),
        toAction(content.standardPdfButton, onStandardPdfPress),
      ]}
      onDismiss={onDismiss}
      testID={testId`container`}
      title={content.title}
      visible={visible}
    >
      <Text testID={testId`description`}>{content.description}</Text>
    </Dialog>
  );
}
