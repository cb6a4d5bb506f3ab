/*
 * Lists the general yes-or-no questions about a patient, together with the answer options and
 * error texts that go with them. Each question carries a type from GeneralQuestionType, which lets
 * other code recognize it without relying on its wording or position. The yes and no options are
 * stored once, beside the list, instead of being repeated in each question.
 */
import type { Translate } from '@core/content';

import { GeneralQuestionType } from '../../services/types';

/**
 * The entries don't have the same shape: the policy question adds planName and policyNumber, the
 * employment question adds hours and hoursSuffix, and the remaining four have only a title. Check
 * type before reading the extra fields. The option values are real booleans, so "No" is false, and
 * a plain truthiness test can't tell it from an unanswered question. The limit of 168 hours is 7
 * days times 24 hours; 200 fits the hint of one to three digits but is outside that range.
 */
export const generalQuestions = (t: Translate) => ({
  generalQuestionnaire: [
    {
      type: GeneralQuestionType.ADDITIONAL_POLICY_CHECK,
      title: t(
        'Does the patient have an additional medical insurance policy?',
        '¿Tiene el paciente una póliza de seguro médico adicional?',
      ),
      placeholder: t('Type something', 'Escribe algo'),
      planName: t('Name of patient’s health plan', 'Nombre del plan de salud del paciente'),
      policyNumber: t('Policy Number', 'Número de póliza'),
    },
    {
      type: GeneralQuestionType.EMPLOYMENT,
      title: t('Is the patient currently employed?', '¿El paciente está empleado actualmente?'),
      hours: t('Hours worked each week', 'Horas trabajadas cada semana'),
      hoursSuffix: t('hr(s)', 'h'),
      placeholder: t('Please enter 1-3 digit(s)', 'Por favor ingrese 1-3 dígitos'),
    },
    {
      type: GeneralQuestionType.MARITAL_STATUS,
      title: t('Is the patient married or in a partnership?', '¿El paciente está casado o en pareja?'),
    },
    {
      type: GeneralQuestionType.MEDICAID_CHECK,
      title: t(
        'Is the patient insured under Medicaid or any similar Title 19 program?',
        '¿El paciente está asegurado bajo Medicaid o algún programa similar al Título 19?',
      ),
    },
    {
      type: GeneralQuestionType.DISABILITY_CHECK,
      // The zero-width space lets large text wrap after the slash.
      title: t('Is the patient incapacitated/disabled?', '¿El paciente está incapacitado/\u200bdiscapacitado?'),
    },
    {
      type: GeneralQuestionType.FULL_TIME_STUDENT,
      title: t('Is the patient a full time student?', '¿El paciente es estudiante de tiempo completo?'),
    },
  ],
  hoursError: t(
    'Hours worked must be between 1 and 168 and must be numeric.',
    'Las horas trabajadas deben estar entre 1 y 168 y deben ser numéricas.',
  ),
  onlyNumbersError: t('Please enter numbers only.', 'Por favor solo inserte numeros.'),
  options: [
    { label: t('Yes', 'Sí'), value: true },
    { label: t('No', 'No'), value: false },
  ],
  requiredField: t('Required Field', 'Campo obligatorio'),
});
