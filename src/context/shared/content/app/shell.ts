import type { Translate } from '@core/content';
import { AppUrl, getScreenKey, SCREEN_MAINTENANCE } from '@core/models';

function maintenanceFeatureMap(t: Translate): Partial<Record<string, string>> {
  const titles: [AppUrl, string][] = [
    [AppUrl.BENEFITS_LANDING, t('Benefits', 'Beneficios')],
    [AppUrl.BENEFITS_PLAN_SUMMARY, t('Plan Summary', 'Resumen del plan')],
    [AppUrl.CARE_GAP, t('Optimize Your Care', 'Optimice su atención')],
    [AppUrl.CARE_LANDING, t('Find Care', 'Buscar atención')],
    [AppUrl.CHATBOT, 'Chat'],
    [AppUrl.CLAIMS_HISTORY, t('Claims', 'Reclamaciones')],
    [AppUrl.CLAIMS_LANDING, t('Claims', 'Reclamaciones')],
    [AppUrl.COMMUNITY_RESOURCES, t('Community Resources', 'Recursos comunitarios')],
    [AppUrl.DOCUMENTS, t('Documents', 'Documentos')],
    [AppUrl.HEALTHPASS, t('Health Pass', 'Pase de salud')],
    [AppUrl.IDCARD_LANDING, t('ID Card', 'Tarjeta de identificación')],
    [AppUrl.INCENTIVES_LANDING, t('Rewards', 'Recompensas')],
    [AppUrl.MESSAGE_CENTER_SUMMARY, t('Messages', 'Mensajes')],
    [AppUrl.MESSAGE_COMPOSE, t('Messages', 'Mensajes')],
    [AppUrl.PHARMACY_LANDING, t('Pharmacy', 'Farmacia')],
    [AppUrl.PREVENTIVE_CARE_GUIDE, t('Preventive Care', 'Atención preventiva')],
    [AppUrl.PROFILE, t('Profile', 'Perfil')],
    [AppUrl.RENEWALS, t('Renewals', 'Renovaciones')],
    [AppUrl.SPENDING_ACCOUNTS, t('Spending Accounts', 'Cuentas de gastos')],
    [AppUrl.SUBMIT_CLAIMS, t('Submit a Claim', 'Presentar una reclamación')],
    [AppUrl.VIRTUAL_VISIT, t('Virtual Care', 'Atención virtual')],
  ];
  return Object.fromEntries(titles.map(([path, title]) => [`${getScreenKey(path)}_${SCREEN_MAINTENANCE}`, title]));
}

export const shell = (t: Translate) => ({
  header: { backButtonAccessibilityLabel: t('Back', 'Atrás') },
  inAppBrowser: { pageLabel: t('Web page', 'Página web') },
  interstitials: {
    close: t('Close', 'Cerrar'),
    label: t('Before you start', 'Antes de empezar'),
    lerd: {
      title: t('Help us get to know you', 'Ayúdenos a conocerle'),
      body: t(
        'Add your language, ethnicity, race and any disability to your profile, so that we can offer care that fits you.',
        'Agregue a su perfil su idioma, origen étnico, raza y cualquier discapacidad para que podamos ofrecerle una atención a su medida.',
      ),
      privacy: t(
        'Answering is your choice. It never changes your benefits or what you pay.',
        'Responder es opcional. Nunca cambia sus beneficios ni lo que paga.',
      ),
      update: t('Update My Profile', 'Actualizar mi perfil'),
      later: t('Not Now', 'Ahora no'),
    },
  },
  intervention: {
    closeButton: t('Close', 'Cerrar'),
    linkTitle: t('Have a question?', '¿Tiene alguna pregunta?'),
    linkDescription: t(
      'Send us a secure message and we will get back to you.',
      'Envíenos un mensaje seguro y le responderemos.',
    ),
    linkText: t('Go to Messages', 'Ir a Mensajes'),
    apiError: t('This message is no longer available', 'Este mensaje ya no está disponible'),
    apiMessage: t('It may have expired or been replaced.', 'Es posible que haya vencido o se haya reemplazado.'),
    apiErrorLinkText: t('Check Again', 'Volver a comprobar'),
    apiGenericError: t("We couldn't load this message", 'No pudimos cargar este mensaje'),
    apiGenericErrorMessage: t('Please try again in a moment.', 'Vuelva a intentarlo en un momento.'),
    refresh: t('Refresh', 'Actualizar'),
  },
  lumenoClaims: { errorLoading: t('Error Loading', 'Error al cargar'), retry: t('Retry', 'Reintentar') },
  maintenance: {
    label: t("We're making improvements", 'Estamos haciendo mejoras'),
    body: t(
      'This feature is down for maintenance and will be back soon. If you need help now, please contact us.',
      'Esta función está en mantenimiento y volverá pronto. Si necesita ayuda ahora, comuníquese con nosotros.',
    ),
    contactUs: t('Contact Us', 'Contáctenos'),
    maintenanceFeatureMap: maintenanceFeatureMap(t),
  },
  chatEntry: {
    label: t('Chat with us', 'Chatee con nosotros'),
    assistantButton: t('Ask', 'Preguntar'),
    assistantLabel: t('Ask the assistant', 'Preguntar al asistente'),
  },
  moreMenu: {
    title: t('More', 'Más'),
    close: t('Close menu', 'Cerrar el menú'),
    version: t('Version ${version}', 'Versión ${version}'),
  },
  screenError: { retry: t('Try Again', 'Volver a intentar') },
  navBar: {
    tabWithNotificationsAccessibilityLabel: t(
      '${tab}, notifications: ${notifications}',
      '${tab}, notificaciones: ${notifications}',
    ),
  },
  signOut: { label: t('Sign Out', 'Cerrar sesión') },
  webViewDownload: {
    pdfSuccess: t('PDF Downloaded Successfully', 'PDF descargado correctamente'),
    success: t('Download Success', 'Éxito de la descarga'),
  },
});
