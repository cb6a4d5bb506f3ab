import type { Translate } from '@core/content';
import { Claims } from '@core/models';

export const claimsSummaryPage = (t: Translate) => ({
  accessibilityPrefix: {
    claimProcessDate: t('Processed', 'Procesado'),
    claimReceivedDate: t('Received', 'Recibido'),
    claimStartDate: t('Date of service', 'Fecha del servicio'),
    claimStatus: t('Claim status', 'Estado del reclamo'),
    networkType: t('Network', 'Red'),
    patientDetails: t('Patient', 'Paciente'),
    providerName: t('Provider', 'Proveedor'),
  },
  alertInfo: t(
    'Open a claim to get its explanation of benefits.',
    'Abra un reclamo para obtener su explicación de beneficios.',
  ),
  claimNumber: t('Claim ${claimId}', 'Reclamo ${claimId}'),
  emptyClaims: t('No claims match your filters.', 'Ningún reclamo coincide con sus filtros.'),
  invalidClaimNumber: t(
    'We found no claim with that number. Check the number and your filters.',
    'No encontramos ningún reclamo con ese número. Revise el número y sus filtros.',
  ),
  missingClaims: t('Not seeing your claim?', '¿No ve su reclamo?'),
  notAvailable: t('Not available', 'No disponible'),
  onStartDate: t('on', 'el'),
  youPayLabel: t('You pay', 'Usted paga'),
});

export const claimStatus = (t: Translate) => ({
  [Claims.ClaimStatus.ADJUDICATED]: t('Adjudicated', 'Adjudicado'),
  [Claims.ClaimStatus.APPROVED]: t('Approved', 'Aprobado'),
  [Claims.ClaimStatus.DENIED]: t('Denied', 'Denegado'),
  [Claims.ClaimStatus.PENDING]: t('Pending', 'Pendiente'),
  [Claims.ClaimStatus.UNKNOWN]: t('Unknown', 'Desconocido'),
});

export const refineBar = (t: Translate) => ({
  filterAccessibilityLabel: t('Filter and sort', 'Filtrar y ordenar'),
  filterButton: t('Filter', 'Filtrar'),
  searchPlaceholder: t('Claim number', 'Número de reclamo'),
  showing: t('Showing ${shown} of ${total}', 'Mostrando ${shown} de ${total}'),
});
