/*
 * Builds the fixed texts of the modals in English and Spanish. Some are fallbacks: the title and
 * submit label of panelSelect are used when the modal brings none of its own.
 */
import type { Translate } from '@core/content';

/**
 * claimTitle takes the place of 'Claim EOB #' in a document's title. The Spanish wording ends in a
 * space because the number follows directly: 'Claim EOB #123' becomes 'Explicación de beneficios
 * n.º 123'. In English the replacement equals the text it replaces, so the title does not change.
 */
export const modalTexts = (t: Translate) => ({
  confirmClose: { confirm: t('Yes, end it', 'Sí, terminar'), deny: t('No, stay', 'No, quedarme') },
  idCardDisplay: { close: t('Close your ID card', 'Cerrar su tarjeta') },
  panelSelect: {
    noResults: t('Nothing matches your search.', 'Nada coincide con su búsqueda.'),
    search: t('Search the list', 'Buscar en la lista'),
    submit: t('Send', 'Enviar'),
    title: t('Choose an option', 'Elija una opción'),
  },
  pdfDisplay: {
    claimTitle: t('Claim EOB #', 'Explicación de beneficios n.º '),
    download: t('Download', 'Descargar'),
    downloadComplete: t('Your document has been saved.', 'Su documento se guardó.'),
    loadError: t(
      'We can’t show this document here, but you can download it.',
      'No podemos mostrar este documento aquí, pero puede descargarlo.',
    ),
    unableSaveBody: t('Please try again in a few minutes.', 'Inténtelo de nuevo en unos minutos.'),
    unableSaveTitle: t('We couldn’t save your document', 'No pudimos guardar su documento'),
  },
  welcome: {
    start: t('Start chatting', 'Empezar a chatear'),
    subtitle: t(
      'Ask about your plan, your claims or your ID card, at any hour. A representative can join when you need one.',
      'Pregunte por su plan, sus reclamaciones o su tarjeta a cualquier hora. Si lo necesita, puede unirse alguien de nuestro equipo.',
    ),
    title: t('Meet your virtual assistant', 'Conozca a su asistente virtual'),
  },
});
