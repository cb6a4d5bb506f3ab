/*
 * Shows one question picker and one answer field for each slot that the hook provides. The slots
 * come from loaded data, so the screen first passes through a loading state and, if no choices
 * arrive, an error with a retry. Field names are built from the slot index and have to match the
 * entries array that the schema checks.
 */
import { Fragment } from 'react';

import { formatLabel } from '@core/format';
import { Button, ScreenError, ScreenLoading, withPageAlert } from '@ui';
import { FormSelect } from '@ui/form';

import { AuthInput } from '../../components/AuthInput';
import { FormScreen } from '../../components/FormScreen';
import { useRegistrationSecurityQuestions } from './useRegistrationSecurityQuestions';

export const RegistrationSecurityQuestions = withPageAlert(function RegistrationSecurityQuestions() {
  const { choices, control, error, isLoading, labels, onRetry, onSavePress } = useRegistrationSecurityQuestions();

  // Loading is tested first, because missing choices would otherwise show as an error while they
  // are still on their way.
  if (isLoading) return <ScreenLoading />;
  if (!choices) return <ScreenError error={error} onRetry={onRetry} />;
  // Slots count from 0 in names and from 1 in labels.
  return (
    <FormScreen
      footer={<Button onPress={onSavePress} testID="auth.registerQuestions.save" title={labels.saveButton} />}
      heading={labels.heading}
      subheader={labels.subheader}
      testID="auth.registerQuestions"
    >
      {choices.map((items, slot) => (
        <Fragment key={slot}>
          <FormSelect
            control={control}
            items={items}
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
          />
        </Fragment>
      ))}
    </FormScreen>
  );
});
