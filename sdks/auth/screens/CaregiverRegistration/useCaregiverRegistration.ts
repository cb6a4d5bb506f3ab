/*
 * Runs the caregiver form for two cases, first entry and edit, chosen by the editScreen route
 * parameter. Valid values are written both to the shared account form and to the registration
 * data, after which the user moves to the review screen or back to it.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';

import { FormStep, LongForm, useStepForm } from '@core/forms';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useAuthContext } from '../../AuthContext';
import { useProvenStep } from '../../hooks/useProvenStep';
import { useRegistration } from '../../hooks/useRegistration';
import { Screen, type AuthParamList } from '../../navigation/routes';
import { CAREGIVER_TAGS } from '../../tags';
import { caregiverRegistrationSchema, type CaregiverValues } from './caregiverRegistrationSchema';

const { ACTIONS, STATES } = CAREGIVER_TAGS;

/**
 * Used when no caregiver is stored yet. Each field starts as a string, as the schema expects.
 */
const EMPTY: CaregiverValues = {
  address: { city: '', state: '', streetAddress1: '', streetAddress2: '', zipCode: '' },
  dateOfBirth: '',
  firstName: '',
  lastName: '',
  phoneNumber: '',
};

/**
 * Identifies this step's values inside a LongForm. It lives at module level, so each mount refers
 * to the same step.
 */
const caregiverStep = new FormStep<CaregiverValues>();

export function useCaregiverRegistration() {
  const { content, metrics, navigation } = useAuthContext();
  const { caregiverType, editScreen: isEditScreen } =
    useRoute<RouteProp<AuthParamList, Screen.CAREGIVER_REGISTRATION>>().params;
  const { accountForm, registrationData, updateRegistration } = useRegistration();
  const labels = content.caregiver.registration;
  // An edit counts once it is saved.
  const [edit] = useState(() => new LongForm());
  // An edit works on its own LongForm, created once per mount, so cancelling leaves the values
  // held in accountForm untouched.
  const { control, formState, handleSubmit } = useStepForm(caregiverStep, isEditScreen ? edit : accountForm, {
    defaultValues: registrationData.caregiver ?? EMPTY,
    mode: 'onChange',
    resolver: zodResolver(caregiverRegistrationSchema(labels.formErrors)),
  });
  useProvenStep();
  useAnalyticsOnFocus({ tag: isEditScreen ? STATES.CAREGIVER_EDIT_INFORMATION : STATES.CAREGIVER_INFORMATION });

  const submit = handleSubmit((values) => {
    metrics.trackAction(
      isEditScreen ? ACTIONS.CAREGIVER_EDIT_INFORMATION_SAVE_BUTTON : ACTIONS.CAREGIVER_INFORMATION_CONTINUE_BUTTON,
    );
    // An edit's form is not accountForm, so the saved values have to be copied there, or the
    // first-entry form would keep the old ones.
    caregiverStep.hold(accountForm, values);
    // The form has no type field. It comes from the route, and being written last it overrides any
    // type among the values.
    updateRegistration({ caregiver: { ...values, type: caregiverType } });
    if (isEditScreen) navigation.goBack();
    // Replaced, so that no form with older values lies under an edit.
    else navigation.replace(Screen.CAREGIVER_REVIEW);
  });

  // Cancelling an edit returns one screen with nothing stored, while cancelling first entry leaves
  // for the login screen.
  function onCancelPress() {
    metrics.trackAction(
      isEditScreen ? ACTIONS.CAREGIVER_EDIT_INFORMATION_CANCEL_BUTTON : ACTIONS.CAREGIVER_INFORMATION_CANCEL_BUTTON,
    );
    if (isEditScreen) navigation.goBack();
    else navigation.popTo(Screen.LOGIN);
  }

  return { control, formState, isEditScreen, labels, onCancelPress, onSubmitPress: () => void submit() };
}
