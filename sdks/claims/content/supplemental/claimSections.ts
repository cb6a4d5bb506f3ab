/*
 * Supplies the wording around the supplemental claim forms: page titles and section names, the
 * closing certification, and the messages shared while entering and submitting a claim. Titles are
 * looked up by submission type and section names by section type, so a page can find its text from
 * the values it already works with. The exported functions don't depend on each other and keep no
 * state; each takes the translate function and returns a new object.
 */
import { bodySmall, type Translate } from '@core/content';
import { Claims } from '@core/models';

import { SupplementalBenefitClaimFormType as Section } from '../../services/types';

/**
 * This alias shortens the computed keys below. It is a value and not a type, which is why the
 * annotation on titles still spells out Claims.SubmissionType.
 */
const Kind = Claims.SubmissionType;

/**
 * Partial is needed because only four submission types have a title here. For another type the
 * lookup gives undefined, and the caller has to handle that. Note the pairing: HOSPITAL_CARE is
 * titled as a pregnancy claim, while HOSPITAL_INDEMNITY is titled as a hospital stay claim.
 */
const titles = (t: Translate): Partial<Record<Claims.SubmissionType, string>> => ({
  [Kind.SUPPLEMENTAL_CLAIMS_ACCIDENT]: t('Accident claim', 'Reclamación por accidente'),
  [Kind.SUPPLEMENTAL_CLAIMS_CRITICAL_ILLNESS]: t('Critical illness claim', 'Reclamación por enfermedad grave'),
  [Kind.SUPPLEMENTAL_CLAIMS_HOSPITAL_CARE]: t('Pregnancy claim', 'Reclamación por embarazo'),
  [Kind.SUPPLEMENTAL_CLAIMS_HOSPITAL_INDEMNITY]: t('Hospital stay claim', 'Reclamación por estancia hospitalaria'),
});

/**
 * Four of the section names belong to one kind of claim each: accident, illness, stay or
 * pregnancy. The other five have wording that isn't tied to a kind. A new section type needs an
 * entry here before its name can be looked up.
 */
export const claimFormDetailPage = (t: Translate) => ({
  titles: titles(t),
  description: t(
    'Choose the patient, then complete each section in turn.',
    'Elija al paciente y complete las secciones en orden.',
  ),
  patient: t('Patient', 'Paciente'),
  patientPlaceholder: t('Choose the patient', 'Elija al paciente'),
  sections: {
    [Section.ACCIDENT_CLAIM_INFO]: t('About the accident', 'Datos del accidente'),
    [Section.CARE_PROVIDER_INFORMATION]: t('Care providers', 'Proveedores de atención'),
    [Section.CLAIMANT_CERTIFICATION_AND_FRAUD_DISCLAIMER]: t('Certification', 'Certificación'),
    [Section.CRITICAL_ILLNESS_CLAIM_INFO]: t('About the illness', 'Datos de la enfermedad'),
    [Section.FACILITY_INFORMATION]: t('Hospitals and facilities', 'Hospitales y centros'),
    [Section.GENERAL_QUESTIONS]: t('General questions', 'Preguntas generales'),
    [Section.OTHER_HOSPITAL_STAY_CLAIM_INFO]: t('About the stay', 'Datos de la estancia'),
    [Section.PREGNANCY_CLAIM_INFO]: t('About the pregnancy', 'Datos del embarazo'),
    [Section.SUPPORTING_DOCUMENT]: t('Supporting documents', 'Documentos de respaldo'),
  },
  complete: t('Complete', 'Completo'),
  incomplete: t('Incomplete', 'Incompleto'),
  continueButton: t('Continue', 'Continuar'),
  previousButton: t('Previous', 'Anterior'),
  submitButton: t('Submit claim', 'Presentar reclamación'),
});

/**
 * The disclaimer is a list whose single paragraph is translated first and then wrapped by
 * bodySmall, whereas selfAttestLabel is the plain translated text. Code that shows them can't
 * treat the two alike.
 */
export const selfAttestation = (t: Translate) => ({
  disclaimer: [
    bodySmall(
      t(
        'By submitting this claim, you allow the providers and facilities that you named to share the records we need to review it.',
        'Al presentar esta reclamación, usted autoriza a los proveedores y centros que indicó a compartir los registros que necesitamos para revisarla.',
      ),
    ),
  ],
  selfAttestLabel: t(
    'I certify that everything in this claim is true and complete.',
    'Certifico que todo lo indicado en esta reclamación es verdadero y completo.',
  ),
});

/**
 * Tokens such as ${characterLimit} are literal text in ordinary quotes, to be filled in later.
 * With 40 characters remaining of 500, the counter would read "40 of 500 left" or "Quedan 40 de
 * 500". Keep the token names identical in both languages.
 */
export const sharedTexts = (t: Translate) => ({
  addEntry: t('Add', 'Agregar'),
  apiError: {
    title: t('We couldn’t submit your claim', 'No pudimos presentar su reclamación'),
    body: t(
      'Everything you entered is still here. Please try again.',
      'Todo lo que ingresó sigue aquí. Inténtelo de nuevo.',
    ),
    outOfCoverage: t(
      'A date in this claim is outside your coverage. Please check the dates.',
      'Una fecha de esta reclamación está fuera de su cobertura. Revise las fechas.',
    ),
  },
  characterLimitText: t(
    '${charactersRemaining} of ${characterLimit} left',
    'Quedan ${charactersRemaining} de ${characterLimit}',
  ),
  confirmation: {
    subTitle: t('We’ve received your claim', 'Recibimos su reclamación'),
    description: t(
      'We’ll review it and contact you if we need anything else. You can follow it in your submitted claims.',
      'La revisaremos y le contactaremos si necesitamos algo más. Puede seguirla en sus reclamaciones presentadas.',
    ),
    submitAnotherClaim: t('Submit another claim', 'Presentar otra reclamación'),
    viewHistoryPage: t('View submitted claims', 'Ver reclamaciones presentadas'),
  },
  openTimePicker: t('Choose a time: ${label}', 'Elegir una hora: ${label}'),
  removeEntry: t('Remove ${name}', 'Quitar ${name}'),
  supportingDocuments: t(
    'Attach at least one document that shows the diagnosis and the care given, such as an itemized bill, a discharge summary or a medical report.',
    'Adjunte al menos un documento que muestre el diagnóstico y la atención recibida, como una factura detallada, un resumen del alta o un informe médico.',
  ),
  timePlaceholder: 'HH:MM',
});
