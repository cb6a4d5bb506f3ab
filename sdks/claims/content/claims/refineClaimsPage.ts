/*
 * Texts for sorting and filtering claims by date, member, network, provider and status. Status
 * labels are keyed by the ClaimStatus enum, so a filter option can find its label from the status
 * itself.
 */
import type { Translate } from '@core/content';
import { Claims } from '@core/models';

/**
 * The date labels name different spans and can't stand in for each other: on 5 March 2026 the year
 * to date starts on 1 January 2026, while the last 12 months reach back to March 2025. A status
 * added to the enum needs an entry in refineStatus to have a label.
 */
export const refineClaimsPage = (t: Translate) => ({
  applySelection: t('Apply Selections', 'Aplicar selecciones'),
  date: t('Date', 'Fecha'),
  filterBy: t('Filter by', 'Filtrado por'),
  last3Months: t('Last 3 months', 'Últimos 3 meses'),
  last6Months: t('Last 6 months', 'Últimos 6 meses'),
  last12Months: t('Last 12 months', 'Últimos 12 meses'),
  last24Months: t('Last 24 months', 'Últimos 24 meses'),
  last30Days: t('Last 30 days', 'Últimos 30 días'),
  member: t('Member', 'Miembro'),
  mostRecentClaims: t('Most recent', 'más recientes'),
  network: t('Network', 'Red'),
  oldestClaims: t('Oldest', 'más antiguas'),
  pastYear: t('Past year', 'Año pasado'),
  patientViewOnly: t('Patient View Only', 'Vista solo para el paciente'),
  provider: t('Provider', 'Proveedor'),
  providerNotAvailable: t('Provider Not Available', 'Proveedor No Disponible'),
  refinePageHeaderTitle: t('Filter Claims', 'Filtrar reclamaciones'),
  refineStatus: {
    [Claims.ClaimStatus.ADJUDICATED]: t('Adjudicated', 'Adjudicado'),
    [Claims.ClaimStatus.APPROVED]: t('Approved', 'Aprobadas'),
    [Claims.ClaimStatus.DENIED]: t('Denied', 'Denegadas'),
    [Claims.ClaimStatus.PENDING]: t('Pending', 'Pendientes'),
    [Claims.ClaimStatus.UNKNOWN]: t('Unknown', 'Desconocidas'),
  },
  resetSelection: t('Reset Selections', 'Restablecer selecciones'),
  selectProvider: t('Select a Provider', 'Seleccionar un Proveedor'),
  sortBy: t('Sort by', 'Ordenar por'),
  status: t('Status', 'Estatus'),
  yearToDate: t('Year to date', 'El año hasta la fecha'),
});
