/*
 * Supplies the wording for attaching a bill or receipt to a claim: the drawer of file sources, the
 * attach screen and the upload failure screen. The claim names and step label come from
 * `submissionSteps`, so the failure screen's header repeats the wording used there instead of
 * holding a copy. Where the two kinds of claim differ, their texts sit under `medical` and
 * `testKit`, and the rest is shared by both.
 */
import type { Translate } from '@core/content';
import { DocumentUploadCategories as Category } from '@core/files/PickedFile';

import { submissionSteps } from './submissionSteps';

/**
 * Limits and file names are left as literal `${limit}` and `${file}` for later filling. `${file}`
 * is the subject of its sentence and the verb is fixed around it, so the singular and plural
 * prompts can't be swapped: "bill.pdf was added" needs `singleFileUpload`, "2 files were added"
 * needs `multipleFilesUpload`.
 */
export const attachmentTexts = (t: Translate) => {
  // Uses the same `t` as the texts below, so that the header and the body of the failure screen
  // come out in one language. Renaming any of these three keys in `submissionSteps` breaks this
  // line.
  const { medicalClaim, stepLabel, testKitClaim } = submissionSteps(t);
  // Each drawer entry pairs its label with the `Category` it stands for, so entries can be
  // reordered or reworded without changing which source a choice means.
  return {
    attachFileDrawer: {
      attachFilesLabel: t('Attach files', 'Adjuntar archivos'),
      fileUploadCategories: [
        { label: t('Choose a file', 'Elegir un archivo'), type: Category.FILES },
        { label: t('Take a photo', 'Tomar una foto'), type: Category.CAMERA_AND_PHOTOS },
        { label: t('Choose from my photos', 'Elegir de mis fotos'), type: Category.PHOTO },
      ],
    },
    onlineClaimAttachFileFailure: {
      medical: { claimsHeader: { headerTitle: medicalClaim, stepLabel } },
      testKit: { claimsHeader: { headerTitle: testKitClaim, stepLabel } },
      cancelButton: t('Cancel', 'Cancelar'),
      infoDescription: t(
        'Your files are still attached. Check your connection and try again.',
        'Sus archivos siguen adjuntos. Revise su conexión e inténtelo de nuevo.',
      ),
      infoTitle: t('We couldn’t upload your files', 'No pudimos subir sus archivos'),
      tryAgainButton: t('Try again', 'Intentar de nuevo'),
    },
    onlineClaimsSubmissionAttachClaimFile: {
      medical: {
        title: t('Attach your itemized bill', 'Adjunte su factura detallada'),
        description: t(
          'We’ll read it and fill in the claim for you. Send one bill for one patient, with all of its pages.',
          'La leeremos y completaremos la reclamación por usted. Envíe una sola factura de un paciente, con todas sus páginas.',
        ),
      },
      testKit: {
        title: t('Attach your receipt', 'Adjunte su recibo'),
        description: t(
          'We’ll read it and fill in the claim for you. Send one receipt for each claim.',
          'Lo leeremos y completaremos la reclamación por usted. Envíe un recibo por cada reclamación.',
        ),
      },
      attach: t('Attach a file', 'Adjuntar un archivo'),
      attachAnother: t('Attach another file', 'Adjuntar otro archivo'),
      duplicateError: t('This file is attached twice. Remove one.', 'Este archivo está repetido. Quite uno.'),
      infoTypeDescription: t(
        'PDF files or clear photos, up to ${limit} in all.',
        'Archivos PDF o fotos nítidas, hasta ${limit} en total.',
      ),
      permissionDeniedError: t(
        'To attach a file, allow the app to use your camera and photos in Settings.',
        'Para adjuntar un archivo, permita en Configuración que la aplicación use su cámara y sus fotos.',
      ),
      selectionError: {
        dismiss: t('OK', 'Aceptar'),
        message: t('Please try again, or choose another file.', 'Inténtelo de nuevo o elija otro archivo.'),
        title: t('We couldn’t open that file', 'No pudimos abrir ese archivo'),
      },
      successMessage: t('Attached', 'Adjuntado'),
      totalSizeError: t(
        'Together these files are larger than ${limit}. Remove one to go on.',
        'En conjunto, estos archivos superan ${limit}. Quite uno para continuar.',
      ),
      uploadPrompt: {
        multipleFilesUpload: t('${file} were added to your claim.', 'Se agregaron ${file} a su reclamación.'),
        singleFileUpload: t('${file} was added to your claim.', 'Se agregó ${file} a su reclamación.'),
      },
      viewDocumentRequired: t('What documents do I need?', '¿Qué documentos necesito?'),
    },
  };
};
