/*
 * Holds the bilingual wording for the home screen, its error widget, the notification drawer and
 * the welcome banner. The brand name is the one string given without a translation.
 */
import type { Translate } from '@core/content';
import { VisitType } from '@core/models';

/**
 * The message button's label is assembled in stages: with three unread, messageIconPlural and the
 * count fill messageIconUnreadCount, giving ", 3 unread messages", which then fills
 * ${notifications} to read "Messages, 3 unread messages". The leading comma belongs to the inner
 * text, so an empty value leaves just "Messages".
 */
export const homeTexts = (t: Translate) => ({
  brandName: 'Tavrin Health',
  errorWidget: {
    title: t("We couldn't load this", 'No pudimos cargar esta sección'),
    message: t('Something went wrong on our side.', 'Algo salió mal de nuestro lado.'),
    retry: t('Try again', 'Intentar de nuevo'),
  },
  homeScreen: {
    title: t('Home', 'Inicio'),
    header: {
      idCardButton: { idCardTitle: t('ID Card', 'Tarjeta') },
      messageCenterButton: t('Messages${notifications}', 'Mensajes${notifications}'),
      messageIconUnreadCount: t(', ${count} unread ${messageLabel}', ', ${count} ${messageLabel} sin leer'),
      messageIconSingular: t('message', 'mensaje'),
      messageIconPlural: t('messages', 'mensajes'),
    },
    pelliverWelcome: {
      title: t('Welcome, Pelliver members', 'Les damos la bienvenida, miembros de Pelliver'),
      description: t(
        'Your Pelliver health benefits, ID cards and claims are now all in this app.',
        'Sus beneficios de salud, tarjetas y reclamaciones de Pelliver ahora están en esta aplicación.',
      ),
    },
  },
  inAppNotificationsDrawer: { title: t('A message for you', 'Un mensaje para usted') },
  welcomeBanner: {
    title: {
      [VisitType.FIRST_LOGIN]: t('Welcome', 'Le damos la bienvenida'),
      [VisitType.RENEWING]: t('Welcome to a new plan year', 'Comienza un nuevo año del plan'),
      [VisitType.RETURNING]: t('Welcome back', 'Hola de nuevo'),
    },
  },
});
