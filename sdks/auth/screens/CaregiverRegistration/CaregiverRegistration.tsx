/*
 * Renders the caregiver details screen, used both for first entry and for a later edit of the same
 * data. The useCaregiverRegistration hook owns the form and navigation, and its control object
 * goes down to CaregiverRegistrationForm, which draws the fields.
 */
import { Button, withPageAlert } from '@ui';

import { FormScreen } from '../../components/FormScreen';
import { CaregiverRegistrationForm } from './CaregiverRegistrationForm';
import { useCaregiverRegistration } from './useCaregiverRegistration';

export const CaregiverRegistration = withPageAlert(function CaregiverRegistration() {
  const { control, formState, isEditScreen, labels, onCancelPress, onSubmitPress } = useCaregiverRegistration();
  // The first button stays disabled until the schema passes, and the cancel button is blocked only
  // while a submission runs. isEditScreen changes titles and test IDs but not the fields.
  const { isSubmitting, isValid } = formState;

  const footer = (
    <>
      <Button
        disabled={!isValid}
        loading={isSubmitting}
        onPress={onSubmitPress}
        testID={isEditScreen ? 'registration.caregiver.edit.save' : 'registration.caregiver.continue'}
        title={isEditScreen ? labels.save : labels.continue}
      />
      <Button
        disabled={isSubmitting}
        inverted
        onPress={onCancelPress}
        testID={isEditScreen ? 'registration.caregiver.edit.cancel' : 'registration.caregiver.cancel'}
        title={labels.cancel}
      />
    </>
  );

  return (
    <FormScreen footer={footer} heading={labels.header} subheader={labels.subheader} testID="registration.caregiver">
      <CaregiverRegistrationForm control={control} />
    </FormScreen>
  );
});
