/*
 * Texts for the list of claims, for the names of claim statuses and for the claim number search.
 * Status names are keyed by the ClaimStatus enum, so a status can be used directly to look up its
 * label.
 */
import type { Translate } from '@core/content';
import { Claims } from '@core/models';

/**
 * emptyClaims and invalidClaimNumber cover different misses: the first blames the filters alone,
 * the second a number that was searched for.
 */
export const claimsSummaryPage = (t: Translate) => ({
  accessibilityPrefix: {
    claimProcessDate: t('Processed', 'Procesada'),
    claimReceivedDate: t('Received', 'Recibida'),
    claimStartDate: t('Date of service', 'Fecha del servicio'),
    claimStatus: t('Claim status', 'Estado de la reclamación'),
    networkType: t('Network', 'Red'),
    patientDetails: t('Patient', 'Paciente'),
    providerName: t('Provider', 'Proveedor'),
  },
  alertInfo: t(
    'Open a claim to get its explanation of benefits.',
    'Abra una reclamación para obtener su explicación de beneficios.',
  ),
  claimNumber: t('Claim ${claimId}', 'Reclamación ${claimId}'),
  emptyClaims: t('No claims match your filters.', 'Ninguna reclamación coincide con sus filtros.'),
  invalidClaimNumber: t(
    'We found no claim with that number. Check the number and your filters.',
    'No encontramos ninguna reclamación con ese número. Revise el número y sus filtros.',
  ),
  missingClaims: t('Not seeing your claim?', '¿No ve su reclamación?'),
  notAvailable: t('Not available', 'No disponible'),
  onStartDate: t('on', 'el'),
  youPayLabel: t('You pay', 'Usted paga'),
});

/**
 * UNKNOWN needs a label because getClaimStatus falls back to it for a code that has no mapping.
 * The filter page keeps its own status wording, so a change here does not reach it.
 */
export const claimStatus = (t: Translate) => ({
  [Claims.ClaimStatus.ADJUDICATED]: t('Adjudicated', 'Adjudicada'),
  [Claims.ClaimStatus.APPROVED]: t('Approved', 'Aprobada'),
  [Claims.ClaimStatus.DENIED]: t('Denied', 'Denegada'),
  [Claims.ClaimStatus.PENDING]: t('Pending', 'Pendiente'),
  [Claims.ClaimStatus.UNKNOWN]: t('Unknown', 'Desconocida'),
});

export const refineBar = (t: Translate) => ({
  searchPlaceholder: t('Claim number', 'Número de reclamación'),
});
