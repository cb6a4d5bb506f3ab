import type { Translate } from '@core/content';

export const taxDocumentTexts = (t: Translate) => ({
  taxDocumentsHeader: {
    introHeader: t(
      'These forms show that you had health coverage. Keep them with your tax records.',
      'Estos formularios demuestran que tuvo cobertura médica. Guárdelos con sus documentos de impuestos.',
    ),
    contactUs: t('Contact Member Services', 'Contactar a Servicios para Miembros'),
    taxDocumentCommunicationPreferences: t('Choose how you get these forms', 'Elegir cómo recibe estos formularios'),
  },
  taxDocumentsDetails: { taxYear: t('Tax year', 'Año fiscal'), documentType: t('Document', 'Documento') },
  taxDocumentsLink: {
    accessiblePdf: t('Accessible PDF: ', 'PDF accesible: '),
    standardPdf: t('Standard PDF: ', 'PDF estándar: '),
  },
  taxDocumentsEmptyAlert: {
    noTaxDocuments: t('You have no tax documents yet', 'Aún no tiene documentos de impuestos'),
    errorMessage: t(
      "Each year's form appears here early in the following year.",
      'El formulario de cada año aparece aquí a principios del año siguiente.',
    ),
  },
  documentsCommunicationPreferenceDrawer: {
    heading: t('Delivery preference', 'Preferencia de entrega'),
    applyButton: t('Apply', 'Aplicar'),
    cancel: t('Cancel', 'Cancelar'),
    errorMessage: t(
      "We couldn't save your choice. Please try again.",
      'No pudimos guardar su elección. Inténtelo de nuevo.',
    ),
    introHeader: t(
      'We use the mailing address and email address in your profile.',
      'Usamos la dirección postal y el correo electrónico de su perfil.',
    ),
    profileLink: t('Go to your profile', 'Ir a su perfil'),
    updateText: t('Send my tax forms by', 'Enviar mis formularios de impuestos por'),
    mail: t('Postal mail', 'Correo postal'),
    email: t('Email', 'Correo electrónico'),
  },
});
