/*
 * Holds the English and Spanish texts for the action items: list titles, tabs, empty states,
 * buttons and the dialogs for removing an item. Each text goes through the t that the caller
 * passes, English first and Spanish second, while the object is being built.
 */
import type { Translate } from '@core/content';
import { Dashboard } from '@core/models';

/**
 * The list titles are keyed by these values, so a screen can look up its title by its own origin.
 */
const { Origin } = Dashboard.ActionItem;

/**
 * Titles exist for three origins, and a lookup with another one gives undefined. actionItemsTitle
 * and legacyActionItemsTitle hold the same wording under separate keys, so a change meant for both
 * has to be made twice. The ${title} in removeAccessibilityLabel stands in ordinary quotes, so
 * JavaScript does not fill it in; it stays in the text as a placeholder and has to be spelled the
 * same in both languages.
 */
export const actionItemTexts = (t: Translate) => ({
  actionItems: {
    actionItemsTitle: {
      [Origin.FIND_CARE]: t('Recommended care', 'Atención recomendada'),
      [Origin.GEN_AI]: t('Suggestions', 'Sugerencias'),
      [Origin.HOME]: t('Your action items', 'Sus tareas'),
    },
    legacyActionItemsTitle: {
      [Origin.FIND_CARE]: t('Recommended care', 'Atención recomendada'),
      [Origin.GEN_AI]: t('Suggestions', 'Sugerencias'),
      [Origin.HOME]: t('Your action items', 'Sus tareas'),
    },
    subtitle: t('A few things to keep you on track', 'Algunas cosas para mantenerse al día'),
    benefitsTitle: t('Get to know your plan', 'Conozca su plan'),
    caughtUpTitle: t("You're all caught up", 'Está al día'),
    caughtUpSubtitle: t(
      "We'll let you know when something needs your attention.",
      'Le avisaremos cuando algo requiera su atención.',
    ),
    caughtUpSubtitleEngagement: t('Set a goal in My Health Dashboard.', 'Fije una meta en Mi Panel de salud.'),
    currentTabLabel: t('Current', 'Actuales'),
    pastTabLabel: t('Past', 'Pasadas'),
    noPastTitle: t('No past items', 'No hay tareas pasadas'),
    noPastSubtitle: t(
      'Items that you open or remove will appear here.',
      'Aquí aparecerán las tareas que abra o quite.',
    ),
    loadMore: t('Load more', 'Cargar más'),
    viewAllButton: t('View all', 'Ver todo'),
    viewAllAccessibilityLabel: t('View all action items', 'Ver todo: sus tareas'),
    removeAccessibilityLabel: t('Remove: ${title}', 'Quitar: ${title}'),
    dismissActionItemPopup: {
      title: t('Remove this item?', '¿Quitar esta tarea?'),
      subtitle: t('It will no longer be on your current list.', 'Ya no aparecerá en su lista actual.'),
      cancel: t('Cancel', 'Cancelar'),
      remove: t('Remove', 'Quitar'),
    },
    dismissActionItemErrorPopup: {
      title: t("We couldn't remove this item", 'No pudimos quitar esta tarea'),
      message: t('Please try again in a moment.', 'Inténtelo de nuevo en un momento.'),
      button: t('OK', 'Aceptar'),
    },
  },
});
