import type { Translate } from '@core/content';

export const pharmacyTexts = (t: Translate) => ({
  prescription: {
    label: t('Prescription', 'Medicamento recetado'),
    placeholder: t('Type the name of the drug', 'Escriba el nombre del medicamento'),
    prices: t('Your cost for ${days} days', 'Su costo por ${days} días'),
    noPrices: t(
      'We have no price for this drug at your pharmacies.',
      'No tenemos un precio para este medicamento en sus farmacias.',
    ),
    notCovered: t('Not covered', 'Sin cobertura'),
    aboutDrug: t('Prescription: ${drugName}', 'Medicamento: ${drugName}'),
    tryAgain: t('Try again', 'Intentar de nuevo'),
    drugNotFoundErrorBanner: {
      title: t("We couldn't find that drug", 'No encontramos ese medicamento'),
      body: t(
        'Nothing matches “${drugName}”. Check the spelling.',
        'Nada coincide con “${drugName}”. Revise cómo lo escribió.',
      ),
    },
    apiErrorBanner: {
      title: t('Drug information is not available', 'La información del medicamento no está disponible'),
      body: t('You can still send us your question.', 'Aún puede enviarnos su pregunta.'),
    },
  },
  priorAuthorization: {
    title: t('Prior authorization', 'Autorización previa'),
    body: t(
      'Your plan must approve this drug first. Tell us who prescribed it and we will fax them the form.',
      'Su plan debe aprobar primero este medicamento. Díganos quién lo recetó y le enviaremos el formulario por fax.',
    ),
    findPrescriber: t('Find your prescriber', 'Buscar a quien lo recetó'),
    edit: t('Change', 'Cambiar'),
    request: t('Request authorization', 'Solicitar autorización'),
    requested: t('We have sent the request to your prescriber.', 'Enviamos la solicitud a quien lo recetó.'),
    failed: t("We couldn't send the request. Please try again.", 'No pudimos enviar la solicitud. Inténtelo de nuevo.'),
    unsettled: t(
      'We can’t tell whether your request arrived. Ask your prescriber’s office whether our fax has come before you request it again.',
      'No podemos saber si llegó su solicitud. Pregunte en el consultorio si llegó nuestro fax antes de volver a solicitarla.',
    ),
    noFax: t(
      'We have no fax number for this prescriber. Please ask their office to contact us.',
      'No tenemos el fax de este profesional. Pida a su consultorio que nos contacte.',
    ),
  },
  prescriberSearch: {
    title: t('Find your prescriber', 'Buscar a quien lo recetó'),
    hint: t(
      'Enter a name, and either a ZIP code or a city and state.',
      'Escriba el nombre y, además, el código postal o la ciudad y el estado.',
    ),
    labels: {
      firstName: t('First name', 'Nombre'),
      lastName: t('Last name', 'Apellido'),
      zipCode: t('ZIP code', 'Código postal'),
      city: t('City', 'Ciudad'),
      state: t('State', 'Estado'),
    },
    search: t('Search', 'Buscar'),
    newSearch: t('Change the search', 'Cambiar la búsqueda'),
    select: t('Select', 'Elegir'),
    selectAccessibilityLabel: t('Select ${name}', 'Elegir a ${name}'),
    loadMore: t('Show more', 'Mostrar más'),
    moreAvailable: t(
      'There are more prescribers with this name. Narrow the search to find yours.',
      'Hay más profesionales con este nombre. Precise la búsqueda para encontrar al suyo.',
    ),
    noResults: t('No prescriber matches your search.', 'Ningún profesional coincide con su búsqueda.'),
    failed: t("We couldn't search right now. Please try again.", 'No pudimos hacer la búsqueda. Inténtelo de nuevo.'),
    errors: {
      firstName: t('Enter a first name.', 'Escriba un nombre.'),
      firstNameMinLength: t('Enter at least two letters.', 'Escriba al menos dos letras.'),
      firstNameInvalidCharacter: t(
        'Use only A to Z, periods, apostrophes and hyphens.',
        'Use solo letras (sin acentos ni ñ), puntos, apóstrofos y guiones.',
      ),
      lastName: t('Enter a last name.', 'Escriba un apellido.'),
      lastNameMinLength: t('Enter at least two letters.', 'Escriba al menos dos letras.'),
      lastNameInvalidCharacter: t(
        'Use only A to Z, periods, apostrophes and hyphens.',
        'Use solo letras (sin acentos ni ñ), puntos, apóstrofos y guiones.',
      ),
      zipCode: t('Enter a ZIP code, or a city and state.', 'Escriba un código postal, o una ciudad y un estado.'),
      zipCodeInvalid: t('A ZIP code has five digits.', 'El código postal tiene cinco dígitos.'),
      city: t('Enter a city or a ZIP code.', 'Escriba una ciudad o un código postal.'),
      cityInvalidCharacter: t(
        'Use only A to Z, spaces, apostrophes and hyphens.',
        'Use solo letras (sin acentos ni ñ), espacios, apóstrofos y guiones.',
      ),
      state: t('Choose a state.', 'Elija un estado.'),
    },
  },
});
