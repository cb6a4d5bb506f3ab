/*
 * Lays out the form for a new recovery number: a phone field, a choice between text and voice, and
 * a send button that shows progress while the code is sent. Values, rules and sending live in
 * useRegistrationAddArn. The page alert wrapper belongs to the screen because a failed send can be
 * reported through it.
 */
import { Button, Field, Radio, Text, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormPhone } from '../../components/FormPhone';
import { FormScreen } from '../../components/FormScreen';
import { useRegistrationAddArn } from './useRegistrationAddArn';

/** Takes a new account recovery number, which a one-time password then confirms. */
export const RegistrationAddArn = withPageAlert(function RegistrationAddArn() {
  const { content, styles } = useAuthContextOnly();
  const { channel, control, isSubmitting, labels, onSendPress } = useRegistrationAddArn();

  // The phone field binds itself through control, while the radio group is given its value, error
  // and handler by hand.
  return (
    <FormScreen
      footer={
        <Button loading={isSubmitting} onPress={onSendPress} testID="auth.addArn.send" title={labels.sendButton} />
      }
      heading={labels.heading}
      subheader={labels.subheader}
      testID="auth.addArn"
    >
      <FormPhone control={control} label={labels.phoneNumber} name="phoneNumber" testID="auth.addArn.phoneNumber" />
      <Field errorMessage={channel.error} label={labels.communicationType} required>
        <Radio items={channel.choices} onValueChange={channel.onChange} value={channel.value} />
      </Field>
      <Text caption style={styles.twoFactorChallenge.disclaimer}>
        {content.twoFactorChallenge.textDisclaimer}
      </Text>
    </FormScreen>
  );
});
