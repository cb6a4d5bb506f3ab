/*
 * Supplies the English and Spanish texts for viewing and editing a health pass, including its
 * drawers, photo labels and error messages. Each t call pairs English with Spanish, in that order,
 * so a text can't be added in one language alone without the gap showing at the call. Groups
 * follow the part of the interface that reads them, and components take their group from the
 * context by key. Renaming a key therefore means changing its readers as well.
 */
import type { Translate } from '@core/content';

/**
 * Some texts depend on each other or on code. The keys front and back under vaccineCardImage are
 * looked up by the side of a card face, so both need the same four labels, while loadError serves
 * either side. The number marker in dose is a literal placeholder, not a template, and must
 * survive translation. The hidden text tells people to choose Edit, so it has to match the edit
 * label in healthPassCard. In editHealthPass the switch is worded as hiding, so on means hidden;
 * its errorAlert texts are for a failed change and its fetchDetailsError texts for a failed load.
 */
export const passTexts = (t: Translate) => ({
  healthPassLanding: {
    healthPass: t('Health Pass', 'Pase de salud'),
    errorTitle: t('We couldn’t load this health pass', 'No pudimos cargar este pase de salud'),
    tryAgain: t('Try again', 'Intentar de nuevo'),
    note: t(
      'Your health pass is for your own records. Some places may ask to see your paper card.',
      'Su pase de salud es para su propio registro. En algunos lugares pueden pedirle su tarjeta de papel.',
    ),
    healthRecords: t('See all vaccines in My Health Records', 'Ver todas las vacunas en Mi historia médica'),
  },
  userToggle: {
    drawerTitle: t('Family health passes', 'Pases de salud de la familia'),
    drawerNote: t(
      'Family members aged 14 or older see their pass in their own account.',
      'Los familiares de 14 años o más ven su pase en su propia cuenta.',
    ),
  },
  healthPassCard: {
    edit: t('Edit', 'Editar'),
    editHealthPassAccessibilityLabel: t('Edit health pass', 'Editar el pase de salud'),
    closeEnlargedHealthPassAccessibilityLabel: t('Close the photo', 'Cerrar la foto'),
  },
  covidHealthPass: {
    title: t('COVID-19 vaccination', 'Vacunación contra el COVID-19'),
    details: t('Vaccine details', 'Detalles de la vacuna'),
    hidden: t(
      'You have hidden the vaccine details. Choose Edit to show them.',
      'Ocultó los detalles de la vacuna. Elija Editar para mostrarlos.',
    ),
    noDoses: t(
      'We have no claims for a COVID-19 vaccine yet.',
      'Aún no tenemos reclamaciones de una vacuna contra el COVID-19.',
    ),
    dose: t('Dose ${number}', 'Dosis ${number}'),
    addPhoto: t('Add a photo of your card', 'Agregar una foto de su tarjeta'),
  },
  vaccineCardImage: {
    front: {
      label: t('Front', 'Frente'),
      photo: t('Front of the vaccination card', 'Frente de la tarjeta de vacunación'),
      add: t('Add a photo of the front', 'Agregar una foto del frente'),
      reload: t('Load the photo of the front again', 'Volver a cargar la foto del frente'),
    },
    back: {
      label: t('Back', 'Reverso'),
      photo: t('Back of the vaccination card', 'Reverso de la tarjeta de vacunación'),
      add: t('Add a photo of the back', 'Agregar una foto del reverso'),
      reload: t('Load the photo of the back again', 'Volver a cargar la foto del reverso'),
    },
    loadError: t('Tap to load again', 'Toque para volver a cargar'),
  },
  healthPassNestedWelcomeDrawer: {
    title: t('Welcome to Health Pass', 'Conozca su pase de salud'),
    subtitle: t(
      'We found these COVID-19 vaccinations in your claims.',
      'Encontramos estas vacunas contra el COVID-19 en sus reclamaciones.',
    ),
    vaccination: t('Vaccination', 'Vacuna'),
    notAvailable: t('Unknown manufacturer', 'Fabricante desconocido'),
    primaryButtonTitle: t('Next', 'Siguiente'),
    description: t(
      'Add photos of your vaccination card, so that you always have it with you.',
      'Agregue fotos de su tarjeta de vacunación para llevarla siempre con usted.',
    ),
    covidPass: t('COVID-19 vaccination card', 'Tarjeta de vacunación COVID-19'),
  },
  noHealthPassesDrawer: { addPhotos: t('Add photos', 'Agregar fotos'), notNow: t('Not now', 'Ahora no') },
  editHealthPass: {
    editHealthPass: t('Edit Health Pass', 'Editar pase de salud'),
    hideHealthPass: t('Hide vaccine details', 'Ocultar los detalles de la vacuna'),
    toggleVisibilityAccessibilityLabel: t('Hide vaccine details', 'Ocultar los detalles de la vacuna'),
    healthPassInfo: t(
      'Vaccine details come from your claims and can’t be changed here.',
      'Los detalles de la vacuna provienen de sus reclamaciones y no se pueden cambiar aquí.',
    ),
    updatePhotos: t('Update your photos', 'Actualice sus fotos'),
    updatePhotosInfo: t('You can replace your photos at any time.', 'Puede reemplazar sus fotos cuando quiera.'),
    updateFrontPhotoAccessibilityLabel: t('Update the photo of the front', 'Actualizar la foto del frente'),
    updateBackPhotoAccessibilityLabel: t('Update the photo of the back', 'Actualizar la foto del reverso'),
    errorAlertTitle: t('We couldn’t save your change', 'No pudimos guardar su cambio'),
    errorAlertBody: t('Please try again.', 'Inténtelo de nuevo.'),
    fetchDetailsErrorTitle: t('We couldn’t load this health pass', 'No pudimos cargar este pase de salud'),
    fetchDetailsErrorBody: t('Go back and try again.', 'Regrese e inténtelo de nuevo.'),
  },
});
