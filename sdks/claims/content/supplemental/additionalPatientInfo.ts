/*
 * Builds the English and Spanish wording for asking a patient about an injury, other health
 * insurance and the details of that insurance. The caller passes in a translate function, and each
 * call returns a new object of finished texts, so nothing is kept between calls. Texts that stand
 * for a stored status or a selectable answer are tied to enum members from the Profile models,
 * which keeps the wording apart from the value behind it. The result is meant to be spread into a
 * larger object, so its four top-level names become names of that object too.
 */
import type { Translate } from '@core/content';
import { Profile } from '@core/models';

/**
 * Destructuring copies the enum objects out of Profile when the module loads, so Profile has to be
 * a normal import and not a type-only one like Translate. The shorter names Relationship and Type
 * exist here only as values. They can supply a computed key or an option's value, but they can't
 * be used as type annotations.
 */
const {
  AdditionalPolicyHolderRelationship: Relationship,
  AdditionInsuranceType: Type,
  PolicyStatus,
  PolicyType,
} = Profile;

/**
 * The ${policyId} in policyId sits in ordinary quotes, so JavaScript leaves it as literal text for
 * a later replacement: with the ID 123 the finished text would be "ID 123" or "N.º 123". Backticks
 * would make it look for a variable that doesn't exist here, and both languages must keep the same
 * token. The statuses object has entries for five PolicyStatus members, and looking up a status
 * without an entry gives undefined. In the option lists, translate the label but leave the value
 * alone, since it is the same in both languages.
 */
export const additionalPatientInfoTexts = (t: Translate) => ({
  onlineClaimAdditionalPatientInfo: {
    title: t('A few more questions', 'Unas preguntas más'),
    missingFieldsDescription: t(
      'We couldn’t read all of your bill, so our team will enter it for you. Tell us when and where the care was given.',
      'No pudimos leer toda su factura, así que nuestro equipo la ingresará por usted. Díganos cuándo y dónde recibió la atención.',
    ),
    dateOfService: t('Date of service', 'Fecha del servicio'),
    providerState: t('State where care was given', 'Estado donde recibió la atención'),
    injuryQuestion: t('Is this claim for an injury?', '¿Esta reclamación es por una lesión?'),
    injuryTooltip: {
      title: t('Injuries', 'Lesiones'),
      body: t(
        'After an accident or an injury at work, another insurer may have to pay first.',
        'Después de un accidente o una lesión en el trabajo, es posible que otra aseguradora deba pagar primero.',
      ),
    },
    insuranceQuestion: t('Does the patient have other insurance?', '¿Tiene el paciente otro seguro?'),
  },
  additionalInsuranceCoverage: {
    title: t('Other health insurance', 'Otros seguros médicos'),
    description: t(
      'When we know about it, we can work out which plan pays first.',
      'Con esta información podemos determinar qué plan paga primero.',
    ),
    add: t('Add insurance', 'Agregar un seguro'),
    edit: t('Edit', 'Editar'),
    medicare: 'Medicare',
    policyId: t('ID ${policyId}', 'N.º ${policyId}'),
    remove: t('Remove this insurance', 'Quitar este seguro'),
    statuses: {
      [PolicyStatus.ACTIVE]: t('Active', 'Activo'),
      [PolicyStatus.APPROVED]: t('Approved', 'Aprobado'),
      [PolicyStatus.IN_REVIEW]: t('In review', 'En revisión'),
      [PolicyStatus.NEEDS_ATTENTION]: t('Needs attention', 'Requiere atención'),
      [PolicyStatus.REJECTED]: t('Rejected', 'Rechazado'),
    },
    unnamed: t('Other insurance', 'Otro seguro'),
  },
  additionalInsuranceType: {
    questionsTitle: t('What kind of insurance is it?', '¿Qué tipo de seguro es?'),
    insuranceTypes: [
      {
        label: t('Another health plan', 'Otro plan de salud'),
        question: t(
          'Is anyone also covered through a job or a spouse?',
          '¿Alguien tiene además cobertura por su empleo o su cónyuge?',
        ),
        value: Type.ADDITIONAL_INSURANCE,
      },
      {
        label: t('Expecting parent', 'Futuros padres'),
        question: t(
          'Is someone pregnant, and will another plan cover the baby?',
          '¿Alguien espera un bebé al que cubrirá otro plan?',
        ),
        value: Type.EXPECTING_PARENT,
      },
      {
        label: 'Medicare',
        question: t('Is anyone on your plan enrolled in Medicare?', '¿Alguien de su plan está inscrito en Medicare?'),
        value: Type.MEDICARE,
      },
    ],
    next: t('Next', 'Siguiente'),
    cancel: t('Cancel', 'Cancelar'),
  },
  additionalInsuranceForm: {
    title: t('Insurance details', 'Datos del seguro'),
    labels: {
      whoOnPlanPregnantName: t('Who is pregnant?', '¿Quién está embarazada?'),
      whoOnPlanPregnantDOB: t('Their date of birth', 'Su fecha de nacimiento'),
      subscriberName: t('Policyholder’s name', 'Nombre del titular'),
      subscriberDateOfBirth: t('Policyholder’s date of birth', 'Fecha de nacimiento del titular'),
      subscriberId: t('Policyholder’s member ID', 'ID de miembro del titular'),
      subscriberRelationship: t('The policyholder is the baby’s', 'Relación del titular con el bebé'),
      carrierName: t('Insurance company', 'Compañía de seguros'),
      policyId: t('Policy number', 'Número de póliza'),
      policyStartDate: t('Start of the policy', 'Inicio de la póliza'),
      policyType: t('What does it cover?', '¿Qué cubre?'),
    },
    policyTypes: [
      { label: t('Medical care', 'Atención médica'), value: PolicyType.MEDICAL },
      { label: t('Prescriptions', 'Medicamentos recetados'), value: PolicyType.PHARMACY },
      { label: t('Both', 'Ambos'), value: PolicyType.MEDICAL_AND_PHARMACY },
    ],
    relationships: [
      { label: t('Parent', 'Padre o madre'), value: Relationship.PARENT },
      { label: t('Other relative or guardian', 'Otro familiar, tutor o tutora'), value: Relationship.OTHER },
    ],
    save: t('Save insurance', 'Guardar seguro'),
  },
});
