import type { Translate } from '@core/content';

/** The pages themselves and their alerts. */
export const landingTexts = (t: Translate) => ({
  coldStateIdCardContent: {
    signIn: t('Log in', 'Iniciar sesión'),
    signInSubtext: t(
      'Log in to see all your ID cards, and to email or fax them.',
      'Inicie sesión para ver todas sus tarjetas y enviarlas por correo electrónico o fax.',
    ),
  },
  externalPlanAlert: {
    contactUs: t('contact us', 'comuníquese con nosotros'),
    message: {
      mobile: t(
        'Another company manages part of your plan and sends its card itself. Visit ${websiteLinkText} or ${contactLinkText}.',
        'Otra compañía administra parte de su plan y envía su propia tarjeta. Visite ${websiteLinkText} o ${contactLinkText}.',
      ),
      web: t(
        'Another company manages part of your plan and sends its card itself. To get that card, visit ${websiteLinkText} or ${contactLinkText}.',
        'Otra compañía administra parte de su plan y envía su propia tarjeta. Para obtenerla, visite ${websiteLinkText} o ${contactLinkText}.',
      ),
    },
    website: t('its website', 'su sitio web'),
    websiteUrl: 'https://www.ostrel.example/members',
  },
  idCardHeader: {
    communicationLink: t('communication preferences', 'preferencias de comunicación'),
    description: t(
      'Show your card at the doctor’s office or pharmacy, or send a copy.',
      'Muestre su tarjeta en el consultorio o la farmacia, o envíe una copia.',
    ),
    newIdCardAlert: t(
      'Want your next card without paper? Change your ${communicationLink}.',
      '¿Quiere su próxima tarjeta sin papel? Cambie sus ${communicationLink}.',
    ),
    replacementCardDescription: t(
      'Lost your card? Ask us to mail a new one, or use the one shown here.',
      '¿Perdió su tarjeta? Pídanos una nueva por correo o use la que ve aquí.',
    ),
    replacementCardTitle: t('ID cards and replacements', 'Tarjetas y reemplazos'),
    title: t('Your ID cards', 'Sus tarjetas de identificación'),
  },
  idCardLanding: {
    goDigitalSuccessAlert: t(
      'Your next ID card will come without paper.',
      'Su próxima tarjeta de identificación llegará sin papel.',
    ),
  },
  idCardLandingAlerts: {
    idCardInfoMessage: t(
      'Your digital card is as good as the printed one.',
      'Su tarjeta digital vale lo mismo que la impresa.',
    ),
    mailToMeAlert: t(
      'You can have a printed card mailed to your home.',
      'Puede recibir una tarjeta impresa por correo en su casa.',
    ),
    newIdCardAvailableAlert: t(
      'Your ${nextYear} ID cards show under Future as soon as they are ready.',
      'Sus tarjetas de ${nextYear} aparecerán en Futuras en cuanto estén listas.',
    ),
    removeAllIdCardsSuccessAlert: t('Your saved ID cards were removed.', 'Se eliminaron sus tarjetas guardadas.'),
    removeSingleIdCardSuccessAlert: t('The saved ID card was removed.', 'Se eliminó la tarjeta guardada.'),
  },
  idCardList: {
    active: t('Active', 'Activas'),
    downloadColdStateSavingError: t(
      'We couldn’t save your ID card. Please try again.',
      'No pudimos guardar su tarjeta. Por favor, inténtelo de nuevo.',
    ),
    downloadColdStateSavingSuccessAlert: t(
      'Saved. You can now see it without logging in.',
      'Se guardó. Ahora puede verla sin iniciar sesión.',
    ),
    downloadIdCardErrorAlert: t(
      'We couldn’t download every ID card. Please try again.',
      'No pudimos descargar todas las tarjetas. Por favor, inténtelo de nuevo.',
    ),
    downloadIdCardSuccessAlert: t('Your ID card was downloaded.', 'Se descargó su tarjeta de identificación.'),
    emailIdCardSuccessAlert: t('Your ID card was emailed.', 'Su tarjeta se envió por correo electrónico.'),
    faxIdCardSuccessAlert: t('Your ID card was faxed.', 'Su tarjeta se envió por fax.'),
    future: t('Future', 'Futuras'),
    noCardsMessage: t(
      'Once you have active coverage, your ID card is shown here.',
      'Cuando tenga cobertura activa, su tarjeta aparecerá aquí.',
    ),
    noCardsTitle: t('You have no ID cards', 'No tiene tarjetas de identificación'),
    tabsLabel: t('ID cards by start of coverage', 'Tarjetas por inicio de cobertura'),
  },
});
