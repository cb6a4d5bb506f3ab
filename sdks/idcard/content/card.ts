/*
 * Holds the wording for the card screen, the temporary card and the coverage types, in English and
 * Spanish. Each call to t takes the English text first and the Spanish second, and the caller's t
 * decides what comes of the pair. Components read the result through the context's content by key
 * path, so moving or renaming a key affects them. The few plain strings not passed through t, such
 * as RxBIN, are the same in both languages.
 */
import type { Translate } from '@core/content';

/**
 * Placeholders such as ${name} stand in ordinary quotes on purpose: they are literal text for
 * formatLabel to fill in later, and backticks would make them expressions evaluated here. Both
 * languages of a pair need the same placeholder names, since one set of values serves either. Some
 * texts are joined to others: showFullScreen and numbersAsText follow a face label and a period,
 * as in "Front of the card of ${name}. Show full screen", so they start with a capital and have no
 * period at the end. The fullScreen text is the fallback when no face matches the picture.
 */
export const cardTexts = (t: Translate) => ({
  idCard: {
    title: t('ID Card', 'Tarjeta de identificación'),
    familyIdCards: t('Family ID cards', 'Tarjetas de la familia'),
    selectedCardIndication: t('Card ${activeCard} of ${totalCards}', 'Tarjeta ${activeCard} de ${totalCards}'),
    front: t('Front of the card of ${name}', 'Frente de la tarjeta de ${name}'),
    back: t('Back of the card of ${name}', 'Reverso de la tarjeta de ${name}'),
    showFullScreen: t('Show full screen', 'Ver en pantalla completa'),
    fullScreen: t('ID card, full screen', 'Tarjeta de identificación en pantalla completa'),
    numbersAsText: t(
      'You can also read its numbers as text in Benefits, under Plan Details',
      'Sus números también están escritos como texto en Beneficios, en Detalles del plan',
    ),
    close: t('Close', 'Cerrar'),
    startsOn: t('Starts on ${date}', 'Comienza el ${date}'),
    actions: { email: t('Email', 'Correo electrónico'), fax: t('Fax', 'Fax'), mail: t('Mail', 'Correo postal') },
    disclaimer: t(
      'Your digital card works just like the printed one. Having a card does not guarantee coverage or payment.',
      'Su tarjeta digital sirve igual que la impresa. Tener una tarjeta no garantiza la cobertura ni el pago.',
    ),
    futureIdCardsAvailableMessage: t(
      'Your ID cards for ${nextYear} will show here as soon as they are ready.',
      'Sus tarjetas para ${nextYear} aparecerán aquí en cuanto estén listas.',
    ),
    goDigital: {
      header: t('Go digital', 'Elija lo digital'),
      description: t(
        'Get your next ID card here instead of by mail.',
        'Reciba su próxima tarjeta aquí en lugar de por correo.',
      ),
    },
    noCards: {
      title: t('No ID card yet', 'Aún no hay tarjeta'),
      body: t('Your card will show here as soon as it is ready.', 'Su tarjeta aparecerá aquí en cuanto esté lista.'),
    },
    inactive: {
      title: t('Your plan is not active', 'Su plan no está activo'),
      message: t(
        'ID cards are available only while you have coverage. If you think this is a mistake, let us know.',
        'Las tarjetas solo están disponibles mientras tenga cobertura. Si cree que es un error, avísenos.',
      ),
      linkText: t('Contact us', 'Contáctenos'),
    },
    jaaCheck: {
      title: t('We can’t show your ID card', 'No podemos mostrar su tarjeta'),
      message: t(
        'We are still confirming your eligibility with your plan’s administrator. Please check back later.',
        'Aún estamos confirmando su elegibilidad con el administrador de su plan. Vuelva a consultar más tarde.',
      ),
    },
    jaaSupressIndicatorCheck: {
      message: t(
        'Your ID card comes from your plan’s administrator. Ask your employer or benefits office for a copy.',
        'El administrador de su plan emite su tarjeta. Pida una copia a su empleador o a su oficina de beneficios.',
      ),
    },
    levelOfIdCard: {
      subscriberAndSpouse: t(
        'This plan issues cards to the subscriber and spouse. Dependents can use either one.',
        'Este plan emite tarjetas al titular y a su cónyuge. Los dependientes pueden usar cualquiera de las dos.',
      ),
      onlySubscriber: t(
        'This plan issues a card to the subscriber only. Everyone on the plan can use it.',
        'Este plan solo emite una tarjeta al titular. Todos los miembros del plan pueden usarla.',
      ),
    },
    biometricErrorMessage: {
      title: t('Set a screen lock to save your card', 'Active el bloqueo de pantalla para guardar su tarjeta'),
      platformBodyMessage: {
        android: t(
          'Cards can be saved only on a phone with a PIN, pattern or fingerprint.',
          'Las tarjetas solo se pueden guardar en un teléfono con PIN, patrón o huella digital.',
        ),
        ios: t(
          'Cards can be saved only on a phone with a passcode, Face ID or Touch ID.',
          'Las tarjetas solo se pueden guardar en un teléfono con código, Face ID o Touch ID.',
        ),
      },
      securitySettingLinkLabel: t('Go to settings', 'Ir a la configuración'),
    },
    refreshCard: {
      label: t('Check for my card', 'Buscar mi tarjeta'),
      errorTitle: t('We couldn’t get your card yet', 'Aún no pudimos obtener su tarjeta'),
      errorDescription: t(
        'Keep using these details, and try again later.',
        'Siga usando estos datos e inténtelo de nuevo más tarde.',
      ),
    },
    appleWallet: {
      title: t('Add to Apple Wallet', 'Agregar a Apple Wallet'),
      banner: t('Keep your card at hand, even without a connection.', 'Tenga su tarjeta a mano, incluso sin conexión.'),
      onlyPrimaryCard: t(
        'Only the card of your primary plan can be added to Apple Wallet.',
        'Solo se puede agregar a Apple Wallet la tarjeta de su plan principal.',
      ),
    },
    googleWallet: {
      title: t('Keep your card at hand, even without a connection.', 'Tenga su tarjeta a mano, incluso sin conexión.'),
      buttonLabel: t('Add to Google Wallet', 'Agregar a Google Wallet'),
    },
    walletError: {
      title: t('We couldn’t add your card to the wallet', 'No pudimos agregar su tarjeta a la billetera'),
      body: t('Please try again.', 'Inténtelo de nuevo.'),
    },
    ostrelHealthBanner: {
      message: t(
        'Part of your plan is managed by Ostrel Health, which has its own ID card.',
        'Ostrel Health administra una parte de su plan y tiene su propia tarjeta de identificación.',
      ),
      contactUs: t('Contact us', 'Contáctenos'),
      linkText: t('Go to Ostrel Health', 'Ir a Ostrel Health'),
      url: 'https://www.ostrel-health.example/members',
    },
    viewOfflineIdCardConfirmationDrawer: {
      title: t('Save to this phone', 'Guardar en este teléfono'),
      description: t(
        'Show your ID card without logging in, even when you have no connection.',
        'Muestre su tarjeta sin iniciar sesión, incluso cuando no tenga conexión.',
      ),
      pointsToRemember: t('Keep in mind', 'Tenga en cuenta'),
      instructions: [
        t(
          'Anyone who can unlock this phone can see saved cards.',
          'Quien pueda desbloquear este teléfono podrá ver las tarjetas guardadas.',
        ),
        t('Save your card again when your plan changes.', 'Vuelva a guardar su tarjeta cuando cambie su plan.'),
        t('You can remove a saved card at any time.', 'Puede quitar una tarjeta guardada en cualquier momento.'),
      ],
      viewThisIdCardOnly: t('Save this card only', 'Guardar solo esta tarjeta'),
      viewAllIdCards: t('Save all cards', 'Guardar todas las tarjetas'),
      cancel: t('Cancel', 'Cancelar'),
    },
  },
  transientCard: {
    title: t('Temporary ID card', 'Tarjeta temporal'),
    description: t(
      'Show these details to your doctor or pharmacy until your card is ready.',
      'Muestre estos datos a su médico o farmacia hasta que su tarjeta esté lista.',
    ),
    name: t('Member', 'Miembro'),
    identificationNumber: t('Member ID', 'ID de miembro'),
    group: t('Group', 'Grupo'),
    plan: t('Plan', 'Plan'),
    effectiveDate: t('Effective date', 'Fecha de vigencia'),
    coverage: t('Coverage', 'Cobertura'),
    rxBin: 'RxBIN',
    rxPCN: 'RxPCN',
    rxGroup: 'RxGRP',
  },
  /** By the coverage type's name in upper case. */
  coverageTypeLabels: {
    DENTAL: t('Dental', 'Dental'),
    MEDICAL: t('Medical', 'Médica'),
    PHARMACY: t('Pharmacy', 'Farmacia'),
    VISION: t('Vision', 'Visión'),
  },
});
