import type { ReactNode } from 'react';
import { useController } from 'react-hook-form';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { MAX_EMAIL_ADDRESSES } from '@core/validators';
import { Button, Field, InputScroll, Link, Text, TextInput } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import type { ClaimsContent } from '../../content';
import type { useEmailForm } from './useEmailForm';

interface EmailFormProps {
  /** Shown above the form. */
  alerts: ReactNode;
  content: ClaimsContent['emailDocument' | 'emailEob'];
  form: ReturnType<typeof useEmailForm>;
  intro?: string;
  label: string;
  onCancelPress: () => void;
  /** The start of its test ids. */
  testID: string;
}

export function EmailForm({ alerts, content, form, intro, label, onCancelPress, testID }: EmailFormProps) {
  const styles = useClaimsContextOnly().styles.emailForm;
  const { field, fieldState } = useController({ control: form.control, name: 'email' });
  const { primaryButtonTitle, secondaryButtonTitle } = content.buttonContainer;
  const instructions = formatLabel(content.emailInputInstructions, { count: MAX_EMAIL_ADDRESSES });

  return (
    <View style={styles.container}>
      <InputScroll pinned={alerts}>
        {intro ? <Text style={styles.subHeader}>{intro}</Text> : null}
        <Field
          errorMessage={fieldState.isTouched ? fieldState.error?.message : undefined}
          label={label}
          styles={styles.emailField}
          testID={`${testID}.emailInputTitle`}
        >
          <TextInput
            accessibilityLabel={content.accessibilityEmailInputLabel + instructions}
            autoCapitalize="none"
            autoComplete="email"
            autoCorrect={false}
            onBlur={field.onBlur}
            onChangeText={field.onChange}
            placeholder={content.emailInputLabel}
            testID={`${testID}.emailInput`}
            value={field.value}
          />
        </Field>
        <Text bodySmall style={styles.instructions} testID={`${testID}.emailInputInstructions`}>
          {instructions}
        </Text>
        <View style={styles.buttonContainer}>
          <Button
            disabled={!form.isValid}
            loading={form.isSending}
            onPress={form.onSendPress}
            testID={`${testID}.sendButton`}
            title={primaryButtonTitle}
          />
          <Link
            disabled={form.isSending}
            label={secondaryButtonTitle}
            onPress={onCancelPress}
            styles={styles.cancelLink}
            testID={`${testID}.cancelLink`}
          />
        </View>
      </InputScroll>
    </View>
  );
}
