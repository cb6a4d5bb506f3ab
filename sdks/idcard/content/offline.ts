/*
 * Holds the wording for cards kept on the phone: the list of saved cards, the page that explains
 * saving, and the messages for saving and removing one. As in the other groups, t receives English
 * and then Spanish. Several texts state the same facts in different places, so a change in how
 * saving behaves touches more than one of them.
 */
import type { Translate } from '@core/content';

/**
 * The need for a screen lock is told in point1 and again in saveError, and also in
 * biometricErrorMessage in card.ts; keep the three in agreement. Likewise point2 and point3 match
 * the instructions there. The points here are separate keys, so adding a fourth also needs a
 * component that reads it, unlike the instructions, which form an array. The ${userName} in the
 * button's accessibility label is literal text to be filled in before use. In confirmRemove both
 * button texts answer the question in the title, so they need to change along with it.
 */
export const offlineTexts = (t: Translate) => ({
  coldIdCard: {
    title: t('Saved ID Cards', 'Tarjetas guardadas'),
    signInBannerTitle: t('Please log in', 'Inicie sesión'),
    signInBannerText: t(
      'Get your latest cards, and send them by email or mail.',
      'Vea sus tarjetas más recientes y envíelas por correo electrónico o postal.',
    ),
    emptyTitle: t('No saved cards', 'No hay tarjetas guardadas'),
    emptyBody: t(
      'Log in to save an ID card to this phone.',
      'Inicie sesión para guardar una tarjeta en este teléfono.',
    ),
  },
  downloadIdCard: {
    title: t('Save ID Card', 'Guardar tarjeta'),
    header: t('Take your card with you', 'Lleve su tarjeta con usted'),
    mainContent: t(
      'Save your ID card to this phone, and show it from the login screen even without a connection.',
      'Guarde su tarjeta en este teléfono y muéstrela desde la pantalla de inicio de sesión, incluso sin conexión.',
    ),
    imgAccessibilityLabel: t('An ID card being saved to a phone', 'Una tarjeta que se guarda en un teléfono'),
    subHeader: t('Before you save it', 'Antes de guardarla'),
    point1: t('Your phone needs a screen lock.', 'Su teléfono debe tener bloqueo de pantalla.'),
    point2: t('Anyone who can unlock it can see the card.', 'Quien pueda desbloquearlo podrá ver la tarjeta.'),
    point3: t('A saved card does not update by itself.', 'Una tarjeta guardada no se actualiza sola.'),
    primaryButtonTitle: t('Save now', 'Guardar ahora'),
    primaryButtonAccessibilityLabel: t(
      'Save now the ID card of ${userName}',
      'Guardar ahora la tarjeta de ${userName}',
    ),
    secondaryButtonTitle: t('Cancel', 'Cancelar'),
  },
  savedCard: {
    save: t('Save to phone', 'Guardar en el teléfono'),
    remove: t('Remove from phone', 'Quitar del teléfono'),
    saved: t('Saved to this phone', 'Se guardó en este teléfono'),
    removed: t('The card was removed from this phone', 'La tarjeta se quitó de este teléfono'),
    notAvailable: t(
      'A temporary card can’t be saved to your phone.',
      'Una tarjeta temporal no se puede guardar en su teléfono.',
    ),
    saveError: {
      title: t('We couldn’t save your card', 'No pudimos guardar su tarjeta'),
      body: t(
        'Check that your phone has a screen lock, and try again.',
        'Verifique que su teléfono tenga bloqueo de pantalla e inténtelo de nuevo.',
      ),
    },
    removeError: {
      title: t('We couldn’t remove the card', 'No pudimos quitar la tarjeta'),
      body: t('Please try again.', 'Inténtelo de nuevo.'),
    },
    confirmRemove: {
      title: t('Remove this card?', '¿Quitar esta tarjeta?'),
      message: t(
        'You will need to log in to see it on this phone.',
        'Tendrá que iniciar sesión para verla en este teléfono.',
      ),
      confirm: t('Remove card', 'Quitar tarjeta'),
      cancel: t('Keep it', 'Conservarla'),
    },
  },
});
