/*
 * Supplies the wording for a claim after its document is sent: waiting while it is read, the saved
 * draft, and the problems found in it. Statuses, warnings and missing fields are keyed by enum
 * codes from `Claims`, so a code can be used directly to look up its text. `draftTexts` builds the
 * tree and takes the warnings from the `warnings` helper, passing on its own translator so that
 * both stay in one language. Texts that must read the same in several places are built once and
 * then reused.
 */
import type { Translate } from '@core/content';
import { Claims } from '@core/models';

/**
 * Short names for the enum objects, which serve below as computed keys. Destructuring yields
 * values only, not types, which is why the return type of `warnings` still has to say
 * `Claims.WarningCode`.
 */
const { ClaimDraftStatusCode: Status, ClaimField: Field, WarningCode: Warning } = Claims;

/**
 * Maps a warning code to the title and text shown for it. `Partial` lets codes go without an
 * entry, so a lookup can give `undefined` and its caller needs a fallback. The annotation still
 * makes the compiler check the entries that are here: each key must be a `WarningCode`, and each
 * value must have both a `title` and a `text`.
 */
function warnings(t: Translate): Partial<Record<Claims.WarningCode, { text: string; title: string }>> {
  // The wording is narrower than some code names. `MULTIPLE_DATE_OF_SERVICE` tells the member that
  // the bill covers two plan years, not merely two dates, and `COVID_REIMBURSEMENT` says that a
  // benefit already paid for the kit. `MANDATORY_FIELDS_MISSING` is the one warning here whose
  // text offers to send the same bill anyway, at the price of slower processing; the others ask
  // for a different document or a separate claim, or say the claim can't be made yet.
  return {
    [Warning.COVID_MULTIPLE_RECEIPTS]: {
      text: t(
        'Please submit a separate claim for each receipt.',
        'Presente una reclamación por separado para cada recibo.',
      ),
      title: t('We found more than one receipt', 'Encontramos más de un recibo'),
    },
    [Warning.COVID_REIMBURSEMENT]: {
      title: t('This kit was already paid for', 'Este kit ya fue pagado'),
      text: t('The receipt shows that a benefit covered it.', 'El recibo indica que lo cubrió un beneficio.'),
    },
    [Warning.FACILITY_CLAIM]: {
      title: t('This bill is from a facility', 'Esta factura es de un centro médico'),
      text: t(
        'Ask its billing office for an itemized bill.',
        'Pida una factura detallada en su oficina de facturación.',
      ),
    },
    [Warning.FUTURE_DATE]: {
      title: t('This bill is dated in the future', 'Esta factura tiene una fecha futura'),
      text: t(
        'You can claim only for care that you’ve already had.',
        'Solo puede reclamar la atención que ya recibió.',
      ),
    },
    [Warning.MANDATORY_FIELDS_MISSING]: {
      title: t('Your bill is missing some details', 'A su factura le faltan algunos datos'),
      text: t(
        'Ask your provider for a bill that shows them. You can also send this one, but it will take longer to process.',
        'Pida a su proveedor una factura que los incluya. También puede enviar esta, pero tardará más en procesarse.',
      ),
    },
    [Warning.MULTIPLE_BILLS]: {
      text: t(
        'Please submit a separate claim for each bill.',
        'Presente una reclamación por separado para cada factura.',
      ),
      title: t('We found more than one bill', 'Encontramos más de una factura'),
    },
    [Warning.MULTIPLE_DATE_OF_SERVICE]: {
      title: t('This bill covers two plan years', 'Esta factura abarca dos años del plan'),
      text: t('Each plan year needs a claim of its own.', 'Cada año del plan necesita su propia reclamación.'),
    },
    [Warning.NEWBORN_NOT_ACCEPTED]: {
      title: t('Add your baby to your plan first', 'Primero agregue a su bebé al plan'),
      text: t(
        'You can submit this claim once your baby is covered.',
        'Podrá presentar esta reclamación cuando su bebé tenga cobertura.',
      ),
    },
    [Warning.PAGE_LIMIT_EXCEEDS]: {
      title: t('This document has too many pages', 'Este documento tiene demasiadas páginas'),
      text: t('Attach only the pages that list the services.', 'Adjunte solo las páginas que detallan los servicios.'),
    },
  };
}

/**
 * `${year}` is literal text to be filled in later: with 2024, `planYear` reads "Services in 2024".
 * The double asterisks around "Submit a Claim" are also part of the string, in both languages, so
 * whatever shows that description has to turn them into emphasis or they will appear as typed.
 */
export const draftTexts = (t: Translate) => {
  // The `apiError` of three screens: the saved draft, the missing details and the patient name
  // mismatch. All three hold this same object, so changing it in place for one would change it for
  // the others.
  const deleteError = {
    body: t('Please try again.', 'Inténtelo de nuevo.'),
    title: t('We couldn’t discard this claim', 'No pudimos descartar esta reclamación'),
  };
  // Stands for three statuses, `FAILED_EXTRACTION` among them: a draft whose details couldn't be
  // extracted is still presented as one the member can finish, unlike `CLAIM_ERROR`, which says
  // the document couldn't be read.
  const ready = t('Ready for you to finish', 'Lista para terminar');
  // Used twice, as a text of its own and as the label of `MANDATORY_FIELDS_MISSING`, so that both
  // places read alike.
  const needsAttention = t('Needs your attention', 'Requiere su atención');
  // Unlike the warnings, `statuses` and `fields` have no annotation, so their types hold just the
  // codes listed, and a code added to either enum needs its label added here by hand. `unreadable`
  // has the same title and text pair as a warning but sits outside the map, because it belongs to
  // no code. `deleteInfo` tells members that a new claim replaces the saved one, so that sentence
  // depends on there being one draft at a time.
  return {
    onlineClaimsSubmissionProcessingFile: {
      title: t('We’re reading your document', 'Estamos leyendo su documento'),
      description: t('This usually takes less than a minute.', 'Suele tardar menos de un minuto.'),
      doneTitle: t('We’ve read your document', 'Ya leímos su documento'),
      doneDescription: t('Next, check what we found.', 'Ahora revise lo que encontramos.'),
    },
    extendedClaimProcessingInfo: {
      backButton: t('Finish later', 'Terminar más tarde'),
      description: t(
        'You don’t have to wait. We’ve saved your claim, and you can finish it later from **Submit a Claim**.',
        'No tiene que esperar. Guardamos su reclamación y puede terminarla más tarde desde **Presentar una reclamación**.',
      ),
      dismissButton: t('Keep waiting', 'Seguir esperando'),
      title: t('This is taking longer than usual', 'Está tardando más de lo normal'),
    },
    onlineClaimSubmissionDraft: {
      apiError: deleteError,
      title: t('Your saved claim', 'Su reclamación guardada'),
      amount: t('Amount', 'Monto'),
      checkAgain: t(
        'Check all of it again before you send it: corrections you made earlier may be missing.',
        'Revísela toda de nuevo antes de enviarla: puede que falten correcciones que hizo antes.',
      ),
      continue: t('Continue', 'Continuar'),
      dateOfService: t('Date of service', 'Fecha del servicio'),
      delete: t('Delete', 'Eliminar'),
      deleteInfo: t(
        'You can keep one saved claim. A new one replaces it.',
        'Solo puede guardar una reclamación. Una nueva la reemplaza.',
      ),
      deletePrompt: t('Delete this saved claim?', '¿Desea eliminar esta reclamación guardada?'),
      keep: t('Keep it', 'Conservarla'),
      provider: t('Provider', 'Proveedor'),
      savedOn: t('Saved on', 'Guardada el'),
      needsAttention,
      statuses: {
        [Status.CLAIM_ERROR]: t('We couldn’t read it', 'No pudimos leerla'),
        [Status.FAILED_EXTRACTION]: ready,
        [Status.INITIAL_SUBMISSION]: ready,
        [Status.MANDATORY_FIELDS_MISSING]: needsAttention,
        [Status.MEMBER_SUBMISSION]: ready,
        [Status.VALIDATION_IN_PROGRESS]: t('Still being read', 'Aún la estamos leyendo'),
      },
    },
    onlineClaimsMissingInfo: {
      apiError: deleteError,
      continueAnyway: t('Continue with this bill', 'Continuar con esta factura'),
      missingFieldsTitle: t('We couldn’t find', 'No encontramos'),
      planYear: t('Services in ${year}', 'Servicios de ${year}'),
      planYearQuestion: t('Which year is this claim for?', '¿A qué año corresponde esta reclamación?'),
      startOver: t('Start over with another document', 'Empezar de nuevo con otro documento'),
      unreadable: {
        title: t('We can’t use this document', 'No podemos usar este documento'),
        text: t('Please attach an itemized bill or a receipt.', 'Adjunte una factura detallada o un recibo.'),
      },
      warnings: warnings(t),
      fields: {
        [Field.BILL_AMOUNT]: t('The charge for each service', 'El cargo de cada servicio'),
        [Field.COVID_BRAND]: t('The brand of the test', 'La marca de la prueba'),
        [Field.DATE_OF_SERVICE]: t('The date of service', 'La fecha del servicio'),
        [Field.DIAGNOSIS_CODE]: t('The diagnosis code', 'El código de diagnóstico'),
        [Field.PATIENT_BIRTH_DATE]: t('The patient’s date of birth', 'La fecha de nacimiento del paciente'),
        [Field.PATIENT_NAME]: t('The patient’s name', 'El nombre del paciente'),
        [Field.PLACE_OF_SERVICE]: t('The place of service', 'El lugar del servicio'),
        [Field.PROCEDURE_CODE]: t('The procedure codes', 'Los códigos de procedimiento'),
        [Field.PROVIDER_ADDRESS]: t('The provider’s address', 'La dirección del proveedor'),
        [Field.PROVIDER_NAME]: t('The provider’s name', 'El nombre del proveedor'),
        [Field.PROVIDER_NPI]: t('The provider’s NPI', 'El NPI del proveedor'),
        [Field.PROVIDER_TAX_ID]: t('The provider’s tax ID', 'El ID fiscal del proveedor'),
        [Field.PURCHASE_DATE]: t('The date of purchase', 'La fecha de compra'),
        [Field.TOTAL_AMOUNT]: t('The total', 'El total'),
      },
    },
    onlineClaimsSubmissionPatientMissingInfo: {
      apiError: deleteError,
      backButton: t('Start over', 'Empezar de nuevo'),
      documentLink: t('Send a different bill', 'Enviar otra factura'),
      subtitle: t(
        'The name on the bill is not that of the patient you chose. Start over, and check both the patient and the bill.',
        'El nombre de la factura no es el del paciente que eligió. Empiece de nuevo y revise el paciente y la factura.',
      ),
      title: t('The patient’s name doesn’t match', 'El nombre del paciente no coincide'),
    },
  };
};
