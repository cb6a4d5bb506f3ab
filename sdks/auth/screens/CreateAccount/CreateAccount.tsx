/*
 * Assembles the account creation screen from email, user name, password, recovery number, security
 * questions and agreements. useCreateAccount provides the form, the submission and the flags that
 * decide which parts appear. FormProvider shares that form with children such as UsernameField and
 * Agreements, which read it from context instead of props. Refusals by the service appear in
 * ErrorPopup, fed by the same hook.
 */
import { FormProvider, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { Button, FieldError, NavigationLink, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthInput } from '../../components/AuthInput';
import { ErrorPopup } from '../../components/ErrorPopup';
import { FormPhone } from '../../components/FormPhone';
import { FormScreen } from '../../components/FormScreen';
import { PasswordFields } from '../../components/Password/PasswordFields';
import { Agreements } from './Agreements';
import { useCreateAccount } from './useCreateAccount';
import { UsernameField } from './UsernameField';

export const CreateAccount = withPageAlert(function CreateAccount() {
  const { content, styles } = useAuthContextOnly();
  // The availability object goes to UsernameField, while the submission inside the hook reads the
  // same verdicts, so both agree on whether a name is taken. A missing onQuestionsPress means that
  // no questions are asked, and hides their row.
  const { availability, form, hasQuestions, onQuestionsPress, ...model } = useCreateAccount();
  const { control, formState } = form;
  // Watched so that this screen renders again on each change of the name, handing PasswordFields
  // the current one: the password rules depend on it.
  const username = useWatch({ control, name: 'username' });
  const labels = content.createAccount;
  // The recovery field is left out once the number is verified. The form hook then keeps the
  // hidden value equal to the verified number.
  const { memberFields, securityQuestions } = labels;

  return (
    <FormProvider {...form}>
      <FormScreen
        footer={
          <Button onPress={model.onRegisterPress} testID="auth.createAccount.register" title={labels.registerButton} />
        }
        heading={labels.heading}
        isLoading={formState.isSubmitting}
        subheader={labels.subheader}
        testID="auth.createAccount"
      >
        <AuthInput
          autoCapitalize="none"
          autoComplete="email"
          control={control}
          fieldTestID="auth.createAccount.emailLabel"
          inputMode="email"
          label={memberFields.email}
          name="email"
          placeholder={memberFields.emailPlaceholder}
          testID="auth.createAccount.email"
        />
        <UsernameField {...availability} />
        <PasswordFields label={memberFields.password} username={username} />
        {!model.isRecoveryNumberVerified && (
          <FormPhone
            control={control}
            label={memberFields.recoveryNumber}
            name="recoveryNumber"
            required={model.needsRecoveryNumber}
            testID="auth.createAccount.recoveryNumber"
          />
        )}
        {onQuestionsPress && (
          <View style={styles.createAccount.questions}>
            <NavigationLink
              label={securityQuestions.label}
              onPress={onQuestionsPress}
              subtitle={hasQuestions ? securityQuestions.chosen : securityQuestions.prompt}
              testID="auth.createAccount.securityQuestions"
            />
            {/* Drawn anew with each refusal, which leads the focus to it. */}
            {formState.isSubmitted && !hasQuestions && (
              <FieldError errorMessage={securityQuestions.required} key={formState.submitCount} />
            )}
          </View>
        )}
        <Agreements offersPaperless={model.offersPaperless} />
        <ErrorPopup params={model.popupParams} />
      </FormScreen>
    </FormProvider>
  );
});
