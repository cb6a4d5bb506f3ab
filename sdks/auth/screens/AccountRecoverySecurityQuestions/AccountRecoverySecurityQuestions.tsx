/*
 * Shows one input for each security question and a button to send the answers. The hook owns the
 * form, the submit and the blocking; this component just lays them out.
 */
import { Button, withPageAlert } from '@ui';

import { AuthInput } from '../../components/AuthInput';
import { FormScreen } from '../../components/FormScreen';
import { useSecurityQuestions } from './useSecurityQuestions';

export const AccountRecoverySecurityQuestions = withPageAlert(function AccountRecoverySecurityQuestions() {
  const { control, isBlocked, isSubmitting, labels, onContinuePress, questions } = useSecurityQuestions();

  // Each input writes to `answers` at its question's index, and the hook pairs them again by that
  // index, so the order must stay the same. The question's text is the key and has to be unique.
  return (
    <FormScreen
      footer={
        <Button
          disabled={isBlocked}
          loading={isSubmitting}
          onPress={onContinuePress}
          testID="auth.securityQuestions.continue"
          title={labels.continueButton}
        />
      }
      heading={labels.heading}
      subheader={labels.subheader}
      testID="auth.securityQuestions"
    >
      {questions.map(({ question }, index) => (
        <AuthInput
          autoCapitalize="none"
          autoComplete="off"
          control={control}
          key={question}
          label={question}
          name={`answers.${index}`}
        />
      ))}
    </FormScreen>
  );
});
