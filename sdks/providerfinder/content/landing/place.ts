/*
 * Provides the texts for choosing where to search: by city or ZIP code, by street address, or by
 * the phone's location. Wording needed by more than one of these groups is built once at the top
 * and then placed in each, so the groups can't drift apart. The validation messages are only text;
 * no input is checked here.
 */
import type { Translate } from '@core/content';

export const place = (t: Translate) => {
  // Spread into both changeLocationDrawer and useGeoLocation, which thus carry the same two keys.
  // The alert's title is not part of it and exists only in useGeoLocation. Adding a key here adds
  // it to both groups.
  const permission = {
    goToSettings: t('Go to Settings', 'Ir a la configuración'),
    locationPermissionAlertMessage: t(
      'To search near you, let the app use your location in your phone’s settings.',
      'Para buscar cerca de usted, permita que la aplicación use su ubicación en la configuración del teléfono.',
    ),
  };
  // Placed by shorthand in changeLocationByCityZip and changeLocationDrawer, so the constant's
  // name is also the content key. Renaming it would rename the key in both.
  const useMyCurrentLocation = t('Use My Current Location', 'Usar mi ubicación actual');

  // Labels, placeholders and "required" messages are separate keys even where the wording matches,
  // as with zipCodeLabel and zipCodePlaceHolder, so one can change without the other.
  return {
    changeLocationByCityZip: {
      clear: t('Clear', 'Borrar'),
      lookupFailed: t('We couldn’t look up places.', 'No pudimos buscar ubicaciones.'),
      noPlaceFound: t(
        'We found no such place. Check the spelling, or enter a five-digit ZIP code.',
        'No encontramos ese lugar. Revise la ortografía o escriba un código postal de cinco dígitos.',
      ),
      placeholder: t('City or ZIP code', 'Ciudad o código postal'),
      recentLocations: t('Recent Locations', 'Ubicaciones recientes'),
      retry: t('Try Again', 'Intentar de nuevo'),
      title: t('City or ZIP Code', 'Ciudad o código postal'),
      useMyCurrentLocation,
    },
    changeLocationDrawer: {
      ...permission,
      cityStateZip: t('City, State or ZIP Code', 'Ciudad, estado o código postal'),
      streetAddress: t('Street Address', 'Dirección'),
      title: t('Where Do You Need Care?', '¿Dónde necesita atención?'),
      useMyCurrentLocation,
    },
    changeLocationStreetAddress: {
      addressNotFound: t(
        'We couldn’t find this address. Please check it and try again.',
        'No encontramos esta dirección. Revísela e inténtelo de nuevo.',
      ),
      cityPlaceHolder: t('City, State', 'Ciudad, estado'),
      cityStateLabel: t('City and State', 'Ciudad y estado'),
      cityStateRequired: t('Enter a city and state.', 'Escriba una ciudad y un estado.'),
      continueButton: t('Continue', 'Continuar'),
      customAddressLabel: t('Another Address', 'Otra dirección'),
      homeAddressLabel: t('Home Address', 'Dirección de casa'),
      invalidZipCode: t('A ZIP code has only digits.', 'Un código postal solo tiene dígitos.'),
      searchNear: t('Search Near', 'Buscar cerca de'),
      streetAddress: t('Street Address', 'Dirección'),
      streetAddressLine2: t('Apartment, Suite or Unit (Optional)', 'Apartamento, suite o unidad (opcional)'),
      // Of both lines of the address.
      streetAddressPlaceHolder: t('As on an envelope', 'Como en un sobre'),
      streetAddressRequired: t('Enter a street address.', 'Escriba una dirección.'),
      title: t('Street Address', 'Dirección'),
      zipCodeLabel: t('ZIP Code', 'Código postal'),
      zipCodePlaceHolder: t('ZIP Code', 'Código postal'),
      zipCodeRequired: t('Enter a ZIP code.', 'Escriba un código postal.'),
    },
    useGeoLocation: {
      ...permission,
      cancel: t('Cancel', 'Cancelar'),
      locationPermissionAlertTitle: t('Your location is turned off', 'Su ubicación está desactivada'),
      nearMe: t('Near Me', 'Cerca de mí'),
    },
  };
};
