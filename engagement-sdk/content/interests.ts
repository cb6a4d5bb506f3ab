/*
 * Holds the texts, in English and Spanish, with which a member is invited to choose areas of
 * interest and saves the choice.
 */
import { inBothLanguages } from '@core/content';

/**
 * The bannerTitle and the button have the same wording but are separate keys, so a host can
 * override one without touching the other, and an edit here has to consider both.
 */
export const interestContent = inBothLanguages((t) => ({
  bannerTitle: t('Ready to make a change?', '¿Lista para hacer un cambio?'),
  bannerSubtitle: t(
    'Choose which areas you would like to focus on. We will get you moving in the right direction with personalized content and programs to help you thrive.',
    'Elija en qué áreas le gustaría enfocarse. Lo ayudaremos a avanzar en la dirección correcta con contenido y programas personalizados para ayudarlo a prosperar.',
  ),
  button: t('Ready to make a change?', '¿Lista para hacer un cambio?'),
  getStarted: t('Add your interests', 'Agrega tus intereses'),
  saveButton: t('Save', 'Guardar'),
  title: t('Your Interests', 'Mis intereses'),
}));
