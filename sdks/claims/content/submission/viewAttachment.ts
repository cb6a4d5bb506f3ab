/*
 * Supplies the wording for the screen that previews one attachment, with its zoom and remove
 * controls and the message for a failed load.
 */
import type { Translate } from '@core/content';

export const viewAttachment = (t: Translate) => ({
  loadErrorBody: t(
    'We couldn’t load a preview of this attachment.',
    'No se pudo cargar la vista previa del archivo adjunto',
  ),
  loadErrorTitle: t('Sorry', 'Vaya'),
  removeAttachment: t('Remove attachment', 'Eliminar archivo adjunto'),
  title: t('View Attachment', 'Ver archivo adjunto'),
  zoomIn: t('Zoom in', 'Acercar'),
  zoomOut: t('Zoom out', 'Alejar'),
});
