import type { Translate } from '@core/content';

export const place = (t: Translate) => ({
  changeLocationStreetAddress: { homeAddressLabel: t('Home Address', 'Dirección de casa') },
  useGeoLocation: {
    cancel: t('Cancel', 'Cancelar'),
    goToSettings: t('Go to Settings', 'Ir a la configuración'),
    locationPermissionAlertMessage: t(
      'To search near you, let the app use your location in your phone’s settings.',
      'Para buscar cerca de usted, permita que la aplicación use su ubicación en la configuración del teléfono.',
    ),
    locationPermissionAlertTitle: t('Your location is turned off', 'Su ubicación está desactivada'),
    nearMe: t('Near Me', 'Cerca de mí'),
  },
});
