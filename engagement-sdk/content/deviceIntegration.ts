import { inBothLanguages } from '@core/content';

/** Also the messages for what can fail on the device screens. */
export const deviceIntegration = inBothLanguages((t) => ({
  addDeviceSourceBody: t(
    'Connect a device or an app, and your activity shows up here.',
    'Conecte un dispositivo o una aplicación y su actividad aparecerá aquí.',
  ),
  addDeviceSourceHeadline: t('Add a Device or App', 'Agregar un dispositivo o una aplicación'),
  brushed: t('Brushed', 'Cepillado'),
  cancel: t('Cancel', 'Cancelar'),
  defaultGet: t(
    'There was a problem loading your device data. Please try again.',
    'Hubo un problema al cargar los datos de su dispositivo. Vuelva a intentarlo.',
  ),
  deviceAddedMessage: t('%s is now connected.', '%s ya está conectado.'),
  deviceAddedTitle: t('Device added', 'Dispositivo agregado'),
  deviceAddWarning: t(
    '%s is connected, but its data has not arrived yet.',
    '%s está conectado, pero sus datos aún no han llegado.',
  ),
  deviceHistoryButton: t('Got It', 'Entendido'),
  deviceHistoryMessage: t(
    'Your chart starts on the day you connected your first device.',
    'Su gráfico empieza el día en que conectó su primer dispositivo.',
  ),
  deviceHistoryTitle: t('Your device history', 'El historial de su dispositivo'),
  flossed: t('Flossed', 'Uso de hilo dental'),
  linkDeviceBody: t(
    'Connect a device or an app to see how you are doing.',
    'Conecte un dispositivo o una aplicación para ver cómo le va.',
  ),
  linkDeviceBodyInActionPlan: t(
    'Connect a device or an app to follow your progress in this plan.',
    'Conecte un dispositivo o una aplicación para seguir su progreso en este plan.',
  ),
  linkDeviceButton: t('Link a Device', 'Vincular un dispositivo'),
  manageDevicesErrorTitle: t('That did not work', 'Eso no funcionó'),
  manageDevicesMappingUpdateFailure: t(
    'We couldn’t change the device for your %s. Please try again.',
    'No pudimos cambiar el dispositivo para: %s. Vuelva a intentarlo.',
  ),
  manageDevicesMappingUpdateSuccess: t(
    'The device for your %s has been changed.',
    'Se cambió el dispositivo para: %s.',
  ),
  manageDevicesRemovedFailure: t(
    'We couldn’t remove %s. Please try again.',
    'No pudimos quitar %s. Vuelva a intentarlo.',
  ),
  manageDevicesRemovedSuccess: t('%s has been removed.', '%s se quitó.'),
  manageDevicesSuccessTitle: t('Done', 'Listo'),
  primaryTrackerBody: t('Choose what %s keeps track of.', 'Elija qué registra %s.'),
  save: t('Save', 'Guardar'),
  syncYourStats: t('Sync Your Stats', 'Sincronice sus datos'),
  trackingPreferences: t('Tracking Preferences', 'Preferencias de seguimiento'),
  trackingPreferencesPopupBody: t('Use %s for your %s?', '¿Usar %s para: %s?'),
  trackingPreferencesPopupTitle: t('Change the device for %s', 'Cambiar el dispositivo para: %s'),
  tryAgain: t('Try Again', 'Vuelva a intentarlo'),
  update: t('Update', 'Actualizar'),
  waitingForData: t('Waiting for data', 'Esperando datos'),
}));
