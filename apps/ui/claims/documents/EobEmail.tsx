/*
 * Asks for addresses and sends a document to them, using one dialog for the form and another for
 * the result. The form, the sending and the result live in useEobEmail, and this component ties
 * them to the input and to the parent's onDismiss.
 */
import { Dialog, Text, TextInput } from '@microapps/ui';
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { type EobReference, useEobEmail } from './useEobEmail';

interface EobEmailProps extends EobReference {
  onDismiss: () => void;
  visible: boolean;
}

/** Sends a document to one address or several. */
export function EobEmail({ onDismiss, visible, ...eob }: EobEmailProps) {
  // The remaining props are the reference to the document. The hook is told about visible too, not
  // just the dialog.
  const email = useEobEmail({ ...eob, visible });
  const { content, control, isPending, simpleDialog, styles, testId } = email;
  // Binds the one field to the hook's form. Its message serves as helper text, and its presence
  // switches on the error look and the icon.
  const { field, fieldState } = useController({ control, name: 'email' });
  const error = fieldState.error?.message;

  // Resets the form before the parent is told, whether the dialog itself or one of its actions
  // calls this.
  function dismiss() {
    email.resetForm();
    onDismiss();
  }
  // Leaves it to the hook to end the result, with the parent's onDismiss in hand.
  const closeResult = () => email.onSimpleDialogClose(onDismiss);

  // The form hides as soon as there is a result, so the two are not open together. The result
  // follows its own state and not visible, and the form can't be dismissed while sending is under
  // way.
  return (
    <>
      <Dialog
        actions={email.getDialogActions(dismiss)}
        dismissable={!isPending}
        onDismiss={dismiss}
        testID={testId`container`}
        title={content.headline}
        visible={visible && !simpleDialog.visible}
      >
        <View style={styles.emailContainer} testID={testId`email-input-container`}>
          <TextInput
            accessibilityLabel={content.emailInputAccessibilityLabel}
            autoCapitalize="none"
            error={error !== undefined}
            helperText={error}
            keyboardType="email-address"
            label={content.emailInput}
            mode="outlined"
            onBlur={field.onBlur}
            onChangeText={(text) => email.handleEmailChange(text, field.onChange)}
            right={error ? <TextInput.Icon color="Schemes/Error" icon="information" /> : undefined}
            testID={testId`email-input`}
            value={field.value}
          />
        </View>
        <Text color="Schemes/On Surface Variant" testID={testId`instructions`} variant="bodySmall">
          {content.emailInputInstructions}
        </Text>
        <Text heading={3} testID={testId`title`} variant="titleMedium">
          {content.title}
        </Text>
        <Text testID={testId`description`}>{content.phiDisclaimer}</Text>
      </Dialog>
      <Dialog
        actions={[{ label: content.close, onPress: closeResult }]}
        icon={simpleDialog.icon}
        onDismiss={closeResult}
        testID={testId`result`}
        visible={simpleDialog.visible}
      >
        <Text>{simpleDialog.description}</Text>
      </Dialog>
    </>
  );
}
