import { zodResolver } from '@hookform/resolvers/zod';
import { Fragment } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus, useApi } from '@core/hooks';
import { Button, ScreenError, ScreenLoading, withPageAlert } from '@ui';
import { FormSelect, trim } from '@ui/form';

import { useAuthContext } from '../../AuthContext';
import { AuthInput } from '../../components/AuthInput';
import { FormScreen } from '../../components/FormScreen';
import { useRegistration } from '../../hooks/useRegistration';
import { REGISTRATION_TAGS } from '../../tags';
import { securityQuestionsSchema } from './securityQuestionsSchema';

const SLOTS = [0, 1, 2];

/** The answers are kept until the account is created, and travel with that request. */
export const RegistrationSecurityQuestions = withPageAlert(function RegistrationSecurityQuestions() {
  const { content, getSecurityQuestionsService, navigation } = useAuthContext();
  const { registrationData, updateRegistration } = useRegistration();
  const { data, error, loading, updater } = useApi(getSecurityQuestionsService.getSecurityQuestionsRegistration, []);
  const labels = content.register.securityQuestions;
  const { control, handleSubmit } = useForm({
    defaultValues: { entries: registrationData.securityQuestions ?? SLOTS.map(() => ({ answer: '', question: '' })) },
    mode: 'onChange',
    resolver: zodResolver(securityQuestionsSchema(labels.formErrors)),
  });
  const entries = useWatch({ control, name: 'entries' });
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_SECURITY_QUESTIONS });

  if (loading || (!data && !error)) return <ScreenLoading />;
  if (!data || data.questions.length < SLOTS.length)
    return <ScreenError error={error} onRetry={() => void updater()} />;

  const choicesFor = (slot: number) =>
    data.questions
      .filter((text) => entries.every(({ question }, other) => other === slot || question !== text))
      .map((text) => ({ label: text, value: text }));

  const save = handleSubmit((values) => {
    updateRegistration({ securityQuestions: values.entries });
    navigation.goBack();
  });

  return (
    <FormScreen
      footer={<Button onPress={() => void save()} testID="auth.registerQuestions.save" title={labels.saveButton} />}
      heading={labels.heading}
      subheader={labels.subheader}
      testID="auth.registerQuestions"
    >
      {SLOTS.map((slot) => (
        <Fragment key={slot}>
          <FormSelect
            control={control}
            items={choicesFor(slot)}
            label={formatLabel(labels.question, { number: slot + 1 })}
            name={`entries.${slot}.question`}
            pickerTitle={labels.choose}
            placeholder={labels.choose}
            testID={`auth.registerQuestions.question.${slot}`}
            required
          />
          <AuthInput
            autoCapitalize="none"
            autoComplete="off"
            control={control}
            label={formatLabel(labels.answer, { number: slot + 1 })}
            name={`entries.${slot}.answer`}
            testID={`auth.registerQuestions.answer.${slot}`}
            cleanUp={trim}
          />
        </Fragment>
      ))}
    </FormScreen>
  );
});
