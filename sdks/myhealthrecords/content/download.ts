/*
 * Supplies the texts of the records download and of the family health record, each given to the
 * translate function in English and Spanish. The components read the download texts from the
 * shared context as content.downloadRecords. Because the result is built from the function passed
 * in, the wording is settled wherever downloadTexts is called, not when the module loads.
 */
import type { Translate } from '@core/content';

/**
 * The keys under categories are looked up with CategoryType values, so a new category needs a text
 * under its exact value. The ${months} in lastMonths sits in ordinary quotes, so JavaScript leaves
 * it alone and formatLabel fills it in later: 3 gives "Last 3 months". Both languages must keep
 * that placeholder spelled the same. The fileName text follows the member's full name and a space
 * in the name of the PDF. The app's address does not pass through t and is the same in both
 * languages.
 */
export const downloadTexts = (t: Translate) => ({
  downloadRecords: {
    all: t('All records', 'Todos los datos'),
    categories: {
      CONDITIONS: t('Health conditions', 'Afecciones'),
      IMMUNIZATIONS: t('Immunizations and vaccines', 'Inmunizaciones y vacunas'),
      LABRESULTS: t('Lab results', 'Resultados de análisis'),
      MEDICATIONS: t('Medications', 'Medicamentos'),
    },
    chooseDates: t('Choose dates', 'Elegir fechas'),
    chooseRecords: t('Which records would you like?', '¿Qué datos quiere?'),
    choosePeriod: t('From which period?', '¿De qué período?'),
    download: t('Download records', 'Descargar datos'),
    downloadRecords: t('Download records', 'Descargar datos'),
    endDate: t('End date', 'Fecha final'),
    error: t(
      'We couldn’t download your records. Please try again.',
      'No pudimos descargar sus datos. Inténtelo de nuevo.',
    ),
    expandedShareButtonAccessibilityLabel: t('Close the download menu', 'Cerrar el menú de descarga'),
    fileName: t('Health records', 'Historia médica'),
    lastMonths: t('Last ${months} months', 'Últimos ${months} meses'),
    notification: t('Your health records are ready.', 'Su historia médica está lista.'),
    reversedDates: t('The end date is before the start date.', 'La fecha final es anterior a la inicial.'),
    selectDate: t('Select', 'Seleccionar'),
    shareButtonAccessibilityLabel: t('Download or share records', 'Descargar o compartir datos'),
    startDate: t('Start date', 'Fecha inicial'),
  },
  myFamilyHealthRecords: {
    downloadReport: {
      disclaimerLabel: t(
        'This report holds personal health information. Keep it in a safe place, and share it only with people you trust.',
        'Este informe contiene información médica personal. Guárdelo en un lugar seguro y compártalo solo con personas de su confianza.',
      ),
      downloadIconAccessibilityLabel: t('Download your family health record', 'Descargar su historia médica familiar'),
      errorMessage: t(
        'We couldn’t download your family health record. Please try again.',
        'No pudimos descargar su historia médica familiar. Inténtelo de nuevo.',
      ),
      notificationMessage: t('Your family health record is ready.', 'Su historia médica familiar está lista.'),
    },
    landingScreen: {
      cardDescription: t(
        'Bring together the records of everyone in your family, from all of their doctors. Share them with whoever takes care of you.',
        'Reúna los datos de toda su familia, de todos sus médicos. Compártalos con quienes los atienden.',
      ),
      cardTitle: t('Records from every doctor', 'Datos de todos sus médicos'),
      careEvolutionAppUrl: 'https://family-records.example/app',
      downloadPdfButtonLabel: t('Download as PDF', 'Descargar en PDF'),
      openAppButtonLabel: t('Open the family records app', 'Abrir la aplicación familiar'),
      title: t('Your family’s health in one place', 'La salud de su familia en un solo lugar'),
    },
    title: t('My Family Health Record', 'Mi historia médica familiar'),
  },
});
