/*
 * Draws the screen on which a member types a one-time code. State and actions come from a
 * controller hook given as a prop, so flows with different services can share the screen; the
 * texts and styles come from the auth context. Typed text goes to the model as digits, and comes
 * back as the field's value.
 */
import { View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { digitsOf, formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Button, Field, Input, Radio, Text, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormLink } from '../../components/FormLink';
import { FormScreen } from '../../components/FormScreen';
import { ONE_TIME_CODE_LENGTH, type ValidateOneTimePasswordModel } from './useValidateOneTimePassword';

export const ValidateOneTimePassword = withPageAlert(function ValidateOneTimePassword({
  controller: useController,
}: {
  /**
   * A hook, run on each render by the component: a caller must not swap it for one with other
   * hooks between renders.
   */
  controller: () => ValidateOneTimePasswordModel;
}) {
  // `sheets` holds the styles of several screens, since the hint below the resend button also uses
  // those of the form screen.
  const { content, getIconNode, styles: sheets } = useAuthContextOnly();
  const model = useController();
  const { contact, isResendDisabled, isResending, onSecurityQuestionsPress, onSubmitOneTimePasswordPress } = model;
  const labels = content.validateOneTimePassword;
  const styles = sheets.validateOneTimePassword;

  // Digits past the sixth are cut, so "1234567" becomes "123456". The keyboard's submit key calls
  // the same handler as the button but is not held back by `disabled`, so the handler has to check
  // `canSubmit` itself. Without a contact the subheader falls back to a general text, and without
  // a handler the security questions link is left out.
  return (
    <FormScreen
      footer={
        <Button
          disabled={!model.canSubmit}
          loading={model.isSubmitting}
          onPress={onSubmitOneTimePasswordPress}
          testID="auth.validateOneTimePassword.submit"
          title={labels.submitButton}
        />
      }
      heading={labels.heading}
      subheader={contact ? formatLabel(labels.sentTo[contact.channel], { contact: contact.value }) : labels.sent}
      testID="auth.validateOneTimePassword"
    >
      <Field label={labels.codeLabel} required>
        <Input
          autoComplete="one-time-code"
          inputMode="numeric"
          // Not `maxLength`, which would cut a pasted "123 456" before its blank is dropped.
          onChangeText={(text) => model.setSecurityCodeInput(digitsOf(text).slice(0, ONE_TIME_CODE_LENGTH))}
          onSubmitEditing={onSubmitOneTimePasswordPress}
          style={styles.code}
          testID="auth.validateOneTimePassword.code"
          value={model.securityCodeInput}
        />
      </Field>
      {model.showTrustDeviceOption && (
        <Field label={labels.rememberDevice.label}>
          <Radio
            items={[
              { label: labels.rememberDevice.yes, value: true },
              { label: labels.rememberDevice.no, value: false },
            ]}
            onValueChange={model.setRememberDevice}
            testID="auth.validateOneTimePassword.rememberDevice"
            value={model.rememberDevice}
          />
        </Field>
      )}
      <View style={styles.section}>
        <Button
          disabled={isResendDisabled}
          icon={getIconNode(Icon.REFRESH)}
          inverted
          loading={isResending}
          onPress={model.onResendSecurityCodePress}
          testID="auth.validateOneTimePassword.resend"
          title={labels.resendButton}
        />
        {isResendDisabled && (
          <Text caption style={[styles.hint, sheets.formScreen.centered]}>
            {labels.resendLocked}
          </Text>
        )}
      </View>
      {onSecurityQuestionsPress && (
        <FormLink label={content.common.securityQuestionsLink} onPress={onSecurityQuestionsPress} />
      )}
      <FormLink label={content.common.callLink} onPress={() => callPhoneNumber(content.helpDeskNumber)} />
    </FormScreen>
  );
});
