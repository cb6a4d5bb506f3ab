/*
 * Builds the texts and answer options for four supplemental claim forms: accident, critical
 * illness, hospital stay and pregnancy. Wording that the forms share is prepared first, partly
 * taken from the general claim form, and is then spread into each form before its own labels are
 * added. The translate function received at the top is passed on to every helper, so one call
 * yields one consistent set of texts. Option values and disease ids are fixed strings that don't
 * go through translation.
 */
import type { Translate } from '@core/content';

import { formTexts } from '../submission/form';

/**
 * Groups nine diseases under three headings, in the order in which the arrays list them. An id is
 * the same in both languages while its label changes: STROKE goes with "Stroke" or "Derrame
 * cerebral". Rewording a label therefore leaves the id intact, but renaming an id changes the
 * value that other code may compare or store. The ids are unique across the categories, not just
 * within one, so a selection can be kept as a flat list of ids.
 */
const diseaseCategories = (t: Translate) => [
  {
    name: t('Cancer', 'Cáncer'),
    diseases: [
      { id: 'INVASIVE_CANCER', label: t('Invasive cancer', 'Cáncer invasivo') },
      { id: 'NON_INVASIVE_CANCER', label: t('Non-invasive cancer', 'Cáncer no invasivo') },
    ],
  },
  {
    name: t('Heart and blood vessels', 'Corazón y vasos sanguíneos'),
    diseases: [
      { id: 'HEART_ATTACK', label: t('Heart attack', 'Ataque cardíaco') },
      { id: 'CORONARY_ARTERY_DISEASE', label: t('Coronary artery disease', 'Enfermedad coronaria') },
      { id: 'STROKE', label: t('Stroke', 'Derrame cerebral') },
    ],
  },
  {
    name: t('Other conditions', 'Otras afecciones'),
    diseases: [
      { id: 'KIDNEY_FAILURE', label: t('Kidney failure', 'Insuficiencia renal') },
      { id: 'ORGAN_TRANSPLANT', label: t('Major organ transplant', 'Trasplante de un órgano vital') },
      { id: 'COMA', label: t('Coma', 'Estado de coma') },
      { id: 'PARALYSIS', label: t('Paralysis', 'Parálisis') },
    ],
  },
];

/**
 * The steps run from shared to specific: borrowed texts, then the common block, then the one label
 * used by several forms, and last the four forms themselves. The later steps read the constants of
 * the earlier ones, so the declarations can't be moved below the return.
 */
export const claimInformationTexts = (t: Translate) => {
  // Passing the same t keeps the borrowed texts in the language of the rest. Changing required or
  // yesOrNo in the general claim form changes these four forms as well.
  const { required, yesOrNo } = formTexts(t).claimForm;
  // Each form spreads this block first, so a form that defined its own errors would replace the
  // whole errors object and lose both messages, because a spread doesn't merge nested objects. The
  // spread also copies references only: the four forms share one errors object and one set of
  // options, and code that altered them through one form would alter them for the others.
  const common = {
    errors: {
      invalidZipCode: t('A ZIP code has five digits.', 'El código postal tiene cinco dígitos.'),
      requiredField: required,
    },
    instanceTypeOptions: [
      { label: t('Yes, the first claim', 'Sí, es la primera'), value: 'FIRST' },
      { label: t('No, a follow-up claim', 'No, es de seguimiento'), value: 'FOLLOW_UP' },
    ],
    yesOrNo,
  };
  // Kept in one constant because three forms use it: critical illness, hospital stay and
  // pregnancy. The accident form asks for the time of the accident instead.
  const symptomsOccurrenceTime = t('Time symptoms began (optional)', 'Hora de los primeros síntomas (opcional)');

  // The question about a first claim is stored as instanceType in three forms but as firstClaim in
  // the pregnancy form, so code that handles the forms alike has to allow for both names.
  return {
    accidentalClaimForm: {
      ...common,
      accidentTypeOptions: [
        { label: t('Motor vehicle', 'De tránsito'), value: 'MOTOR_VEHICLE' },
        { label: t('Sports', 'Deportivo'), value: 'SPORTS' },
        { label: t('A fall', 'Una caída'), value: 'FALL' },
        { label: t('Another kind', 'De otro tipo'), value: 'OTHER' },
      ],
      labels: {
        instanceType: t('Is this the first claim for this injury?', '¿Es la primera reclamación por esta lesión?'),
        natureOfInjury: t('Injury', 'Lesión'),
        dateOfAccident: t('Date of the accident', 'Fecha del accidente'),
        timeOfAccident: t('Time of the accident', 'Hora del accidente'),
        addressLineOne: t('Street address', 'Calle y número'),
        addressLineTwo: t('Apartment or suite (optional)', 'Apartamento u oficina (opcional)'),
        city: t('City', 'Ciudad'),
        state: t('State', 'Estado'),
        zip: t('ZIP code', 'Código postal'),
        accidentType: t('What kind of accident was it?', '¿Qué tipo de accidente fue?'),
        investigate: t('Did the police investigate it?', '¿Lo investigó la policía?'),
        workRelated: t('Did it happen at work?', '¿Ocurrió en el trabajo?'),
        description: t('What happened?', '¿Qué ocurrió?'),
      },
      locationTitle: t('Where it happened', 'Dónde ocurrió'),
      placeholder: {
        description: t('Describe the accident', 'Describa el accidente'),
        state: t('Choose a state', 'Elija un estado'),
        zip: t('Five digits', 'Cinco dígitos'),
        natureOfInjury: t('For example, a broken wrist', 'Por ejemplo, fractura de muñeca'),
      },
    },
    criticalIllnessClaimForm: {
      ...common,
      chooseDiseases: t('Choose conditions', 'Elegir afecciones'),
      diseaseCategories: diseaseCategories(t),
      doneText: t('Done', 'Listo'),
      editDiseases: t('Change conditions', 'Cambiar afecciones'),
      labels: {
        instanceType: t('Is this the first claim for this illness?', '¿Es la primera reclamación por esta enfermedad?'),
        diseaseCategories: t('What was diagnosed?', '¿Cuál fue el diagnóstico?'),
        natureOfIllness: t('Describe the illness', 'Describa la enfermedad'),
        treatmentDate: t('Date of the first treatment', 'Fecha del primer tratamiento'),
        symptomsOccurrenceTime,
        hasPreviousSimilarCondition: t(
          'Has the patient had a similar condition before?',
          '¿Ha tenido el paciente una afección similar?',
        ),
      },
    },
    otherHospitalStayClaimForm: {
      ...common,
      labels: {
        instanceType: t('Is this the first claim for this stay?', '¿Es la primera reclamación por esta estancia?'),
        natureOfStay: t('Reason for the stay', 'Motivo de la estancia'),
        diagnosisDate: t('Date of the diagnosis', 'Fecha del diagnóstico'),
        symptomsOccurrenceTime,
      },
    },
    pregnancyClaimForm: {
      ...common,
      deliveryTypeOptions: [
        { label: t('Vaginal', 'Parto vaginal'), value: 'VAGINAL' },
        { label: t('Cesarean', 'Cesárea'), value: 'CESAREAN' },
      ],
      labels: {
        firstClaim: t('Is this the first claim for this pregnancy?', '¿Es la primera reclamación por este embarazo?'),
        symptomsOccurrenceTime,
        pregnancyDate: t('Date the pregnancy was confirmed', 'Fecha en que se confirmó el embarazo'),
        hasBeenPregnantBefore: t('Has the patient been pregnant before?', '¿Ha tenido la paciente otros embarazos?'),
        deliveryDate: t('Date of delivery', 'Fecha del parto'),
        firstDayOfLastPeriod: t('First day of the last period', 'Primer día de la última menstruación'),
        deliveryType: t('Type of delivery', 'Tipo de parto'),
        hasPregnancyComplications: t('Were there any complications?', '¿Hubo alguna complicación?'),
      },
    },
  };
};
