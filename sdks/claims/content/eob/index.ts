/*
 * Joins the email forms and the landing page with the texts for sorting, listing and opening
 * statements. The imported builders and the inline groups get the same translate function, so the
 * object comes out in one language.
 */
import type { Translate } from '@core/content';

import { emailDocument, emailEob } from './email';
import { eobLandingPage } from './eobLandingPage';

/**
 * eobStatement and monthlyEob name two views of the statements, by claim and by month. A monthly
 * statement covers many claims, which is what claimsInEob counts: with 4 in place of its marker it
 * reads "4 claims in this statement". emptyEobs speaks of a period without statements, while
 * invalidClaimNumber answers a search for one claim number. The monthly download has two labels
 * for opening the PDF, accessible and standard, so a caller can offer them side by side.
 */
export const eob = (t: Translate) => ({
  emailDocument: emailDocument(t),
  emailEob: emailEob(t),
  eobLandingPage: eobLandingPage(t),
  eobsRefine: {
    mostRecent: t('Most recent', 'Más recientes'),
    oldest: t('Oldest', 'Más antiguas'),
    sortBy: t('Sort by', 'Ordenar por'),
  },
  eobsSummaryScreen: {
    claimsInEob: t('${count} claims in this statement', '${count} reclamaciones en este resumen'),
    downloadCompleteNotification: t('Download complete', 'Descarga completa'),
    downloadError: t(
      'We couldn’t open this statement. Please try again.',
      'No pudimos abrir este resumen. Inténtelo de nuevo.',
    ),
    emptyEobs: t('There are no statements for this period.', 'No hay resúmenes de este período.'),
    eobsFilterCriteria: { title: t('Filter EOBs', 'Filtrar las EOB') },
    eobStatement: t('By claim', 'Por reclamación'),
    invalidClaimNumber: t(
      'We found no statement for that claim number.',
      'No encontramos ningún resumen con ese número de reclamación.',
    ),
    managePaperlessAlertMessage: t('You can get your EOBs without the paper.', 'Puede recibir sus EOB sin papel.'),
    managePaperlessLinkText: t('Manage paperless delivery', 'Administrar el envío digital'),
    monthlyEob: t('Monthly', 'Mensuales'),
    patient: t('Patient', 'Paciente'),
    serviceDates: t('Date of service', 'Fecha del servicio'),
    viewEob: t('View EOB', 'Ver EOB'),
    viewReceipt: t('View receipt', 'Ver recibo'),
  },
  monthlyEobDownload: {
    body: t(
      'This statement covers all the medical claims we processed that month.',
      'Este resumen incluye todas las reclamaciones médicas que procesamos ese mes.',
    ),
    header: t('Monthly Statement', 'Resumen mensual'),
    openAccessible: t('Open accessible PDF', 'Abrir el PDF accesible'),
    openStandard: t('Open standard PDF', 'Abrir el PDF estándar'),
  },
});
