/*
 * Drives the registration step in which a member picks and answers three security questions. The
 * question texts are loaded through the auth context, the entries live in a step of the account
 * form, and the choices of each slot are worked out again from what the other slots hold. Saving
 * writes the entries to the registration data and then goes back.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useWatch } from 'react-hook-form';

import { FormStep, useStepForm } from '@core/forms';
import { useAnalyticsOnFocus, useApi } from '@core/hooks';

import { useAuthContext } from '../../AuthContext';
import { useProvenStep } from '../../hooks/useProvenStep';
import { useRegistration } from '../../hooks/useRegistration';
import type { AnsweredQuestion } from '../../services/registration/types';
import { REGISTRATION_TAGS } from '../../tags';
import { securityQuestionsSchema } from './securityQuestionsSchema';

/**
 * The length is also the least number of questions needed: with two texts loaded, the third slot
 * could end up with nothing to pick.
 */
const SLOTS = [0, 1, 2];

/**
 * Created once for the module, so that each mount of the hook hands the same step to useStepForm.
 */
const questionsStep = new FormStep<{ entries: AnsweredQuestion[] }>();

/** The answers are kept until the account is created, and travel with that request. */
export function useRegistrationSecurityQuestions() {
  const { content, getSecurityQuestionsService, navigation } = useAuthContext();
  const { accountForm, registrationData, updateRegistration } = useRegistration();
  const { data, error, loading, updater } = useApi(getSecurityQuestionsService.getSecurityQuestionsRegistration, []);
  const labels = content.register.securityQuestions;
  const { control, handleSubmit } = useStepForm(questionsStep, accountForm, {
    defaultValues: { entries: registrationData.securityQuestions ?? SLOTS.map(() => ({ answer: '', question: '' })) },
    mode: 'onChange',
    resolver: zodResolver(securityQuestionsSchema(labels.formErrors)),
  });
  const entries = useWatch({ control, name: 'entries' });
  useProvenStep();
  useAnalyticsOnFocus({ tag: REGISTRATION_TAGS.STATES.REGISTRATION_SECURITY_QUESTIONS });

  // Before the data arrives this is empty, which leaves choices undefined below. isLoading is true
  // then unless there is an error, so waiting can be told from having too few questions.
  const questions = data?.questions ?? [];
  // A slot skips itself in the check, or its own selection would vanish from its list. With
  // questions A, B and C, and entries A, B and an empty one, slot 0 gets A and C, and slot 2 gets
  // C.
  const choicesFor = (slot: number) =>
    questions
      .filter((text) => entries.every(({ question }, other) => other === slot || question !== text))
      .map((text) => ({ label: text, value: text }));

  // The callback runs only once the schema has accepted the entries, so nothing half filled in
  // reaches the registration data.
  const save = handleSubmit((values) => {
    updateRegistration({ securityQuestions: values.entries });
    navigation.goBack();
  });

  return {
    /** For each slot, the questions that no other slot has taken. Absent when there are too few. */
    choices: questions.length < SLOTS.length ? undefined : SLOTS.map(choicesFor),
    control,
    error,
    isLoading: loading || (!data && !error),
    labels,
    onRetry: () => void updater(),
    onSavePress: () => void save(),
  };
}
