import { inBothLanguages } from '@core/content';

export const downloadContent = inBothLanguages((t) => ({
  downloadFailed: t('We couldn’t save your document', 'No pudimos guardar su documento'),
  retry: t('Try again', 'Intentar de nuevo'),
  saved: t('Downloaded ${name}', 'Se descargó ${name}'),
  storagePermissionDenied: t(
    'To download files, allow access to storage in your phone’s settings.',
    'Para descargar archivos, permita el acceso al almacenamiento en la configuración de su teléfono.',
  ),
}));

export type DownloadContent = (typeof downloadContent)['EN'];
