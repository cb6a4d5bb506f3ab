/*
 * Supplies the English and Spanish texts for agreeing to photo storage, framing a card and
 * reviewing the photo. Each t call takes English first and Spanish second, and the caller's t
 * decides what becomes of the pair. Keys are grouped by the step that shows them, and both
 * languages share one shape.
 */
import type { Translate } from '@core/content';

/**
 * The privacyPolicy marker sits in plain quotes, so JavaScript doesn't fill it in: it stays in the
 * text as a placeholder and must keep the same spelling in both languages. The accessibility label
 * writes the policy's name out and adds the action, so a change to the body needs the same change
 * there. The upload error points to the connection, the failed verification to the photo itself.
 */
export const captureTexts = (t: Translate) => ({
  permissionsModal: {
    title: t('Your permission', 'Su permiso'),
    body: t(
      'By adding photos of a vaccination card, you agree that we store them with your health pass, as our ${privacyPolicy} describes.',
      'Al agregar fotos de una tarjeta de vacunación, acepta que las guardemos con su pase de salud, según nuestra ${privacyPolicy}.',
    ),
    bodyAccessibilityLabel: t(
      'By adding photos of a vaccination card, you agree that we store them with your health pass, as our privacy policy describes. Open the policy',
      'Al agregar fotos de una tarjeta de vacunación, acepta que las guardemos con su pase de salud, según nuestra política de privacidad. Abrir la política',
    ),
    textLink: t('privacy policy', 'política de privacidad'),
    cancel: t('Cancel', 'Cancelar'),
    primaryButton: t('I agree', 'Acepto'),
  },
  camera: {
    front: t('Front of your card', 'Frente de su tarjeta'),
    back: t('Back of your card', 'Reverso de su tarjeta'),
    helperText: t(
      'Lay the card flat and fit it inside the frame.',
      'Ponga la tarjeta en una superficie plana y dentro del marco.',
    ),
  },
  reviewYourPhoto: {
    title: t('Review your photo', 'Revise su foto'),
    close: t('Close', 'Cerrar'),
    hint: t(
      'Make sure that the whole card shows and is easy to read.',
      'Asegúrese de que la tarjeta se vea completa y sea fácil de leer.',
    ),
    processing: t('Adding your photo…', 'Agregando su foto…'),
    addToHealthPass: t('Add to Health Pass', 'Agregar al pase de salud'),
    retakePhoto: t('Retake photo', 'Tomar otra foto'),
    uploadErrorTitle: t('We couldn’t add your photo', 'No pudimos agregar su foto'),
    uploadErrorBody: t('Check your connection and try again.', 'Revise su conexión e inténtelo de nuevo.'),
    verificationFailedTitle: t('Is this the front of your card?', '¿Es este el frente de su tarjeta?'),
    verificationFailedBody: t(
      'We couldn’t read a vaccination card in this photo. Try again in good light.',
      'No pudimos leer una tarjeta de vacunación en esta foto. Inténtelo de nuevo con buena luz.',
    ),
    useAnyway: t('Use it anyway', 'Usarla de todos modos'),
  },
});
