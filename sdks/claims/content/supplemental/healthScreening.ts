/*
 * Supplies the wording for a health screening claim, from choosing the patient and naming the
 * provider to picking the test and its date. The texts are grouped by field, so a field's title,
 * its prompts and its error message are found together. A separate message covers the case where
 * nobody on the plan has the benefit.
 */
import type { Translate } from '@core/content';

/**
 * Four fields have an error text: patient, provider, type of test and date. The attachments are
 * marked optional and have only a label. In the list of tests, label and value currently match in
 * English but serve different ends: a Spanish reader sees "Colonoscopia" while the value stays
 * "Colonoscopy". Correcting a label is a change of wording, while editing a value changes the
 * data.
 */
export const healthScreening = (t: Translate) => ({
  title: t('Health screening claim', 'Examen preventivo'),
  description: t(
    'Tell us about the screening, and we’ll pay the benefit that your plan includes for it.',
    'Cuéntenos sobre el examen y le pagaremos el beneficio que incluye su plan.',
  ),
  memberName: {
    title: t('Patient', 'Paciente'),
    placeHolder: t('Choose the patient', 'Elija al paciente'),
    error: t('Choose who had the screening.', 'Elija quién se hizo el examen.'),
  },
  careProviderName: {
    title: t('Care provider', 'Proveedor de atención'),
    placeholder: t('Doctor, clinic or lab', 'Médico, clínica o laboratorio'),
    error: t('Enter the provider’s name.', 'Ingrese el nombre del proveedor.'),
  },
  typeOfTest: {
    title: t('Type of test', 'Tipo de examen'),
    buttonTitle: t('Choose a test', 'Elegir un examen'),
    edit: t('Edit', 'Editar'),
    error: t('Tell us which test it was.', 'Indique qué examen fue.'),
    drawer: {
      title: t('Which test was it?', '¿Qué examen fue?'),
      otherOptionPlaceholder: t('Name of the test', 'Nombre del examen'),
      // The back end reads the values, so they stay in English.
      options: [
        { label: t('Annual physical', 'Examen físico anual'), value: 'Annual physical' },
        { label: t('Blood sugar test', 'Prueba de glucosa'), value: 'Blood sugar test' },
        { label: t('Cholesterol test', 'Prueba de colesterol'), value: 'Cholesterol test' },
        { label: t('Colonoscopy', 'Colonoscopia'), value: 'Colonoscopy' },
        { label: t('Mammogram', 'Mamografía'), value: 'Mammogram' },
        { label: t('Pap test', 'Prueba de Papanicolaou'), value: 'Pap test' },
        { label: t('Prostate screening', 'Examen de próstata'), value: 'Prostate screening' },
      ],
    },
  },
  dateOfTest: {
    title: t('Date of the test', 'Fecha del examen'),
    error: t('Choose the date of the test.', 'Elija la fecha del examen.'),
  },
  attachments: t('Bill or results (optional)', 'Factura o resultados (opcional)'),
  noPatients: {
    title: t('No one is eligible', 'Nadie es elegible'),
    body: t(
      'No one on your plan has the health screening benefit.',
      'Nadie en su plan tiene el beneficio de examen preventivo.',
    ),
  },
  submit: t('Submit claim', 'Presentar reclamación'),
});
