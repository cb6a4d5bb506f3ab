/*
 * Holds the Spanish texts under the same keys as the English ones. List letters are followed by a
 * bracket here and by a full stop in English, so the punctuation of a marker belongs to the
 * language.
 */
import type { en } from './en';

/**
 * The type makes a missing or misspelt key a compile error. It sees plain strings, though, so a
 * placeholder such as ${numItems} must be kept letter for letter by hand.
 */
export const es: typeof en = {
  accordionIfNeeded: { showMore: 'Mostrar más', showLess: 'Mostrar menos', elipsis: '…' },
  actionItemsCard: { dismissAccessibilityLabel: 'Descartar ${text}', viewAll: 'Ver todo' },
  chip: { deleteAccessibilityLabel: 'eliminar' },
  ctaCard: { dismissAccessibilityLabel: 'Descartar' },
  field: { requiredAccessibilityLabel: '${label}, obligatorio' },
  list: { disc: '•', decimal: '${decimal}.', lowerAlpha: '${lowerAlpha})', upperAlpha: '${upperAlpha})' },
  loadingIndicator: { loadingAccessibilityLabel: 'Cargando' },
  navigationLink: { externalLinkAccessibilityHint: 'Abre una página fuera de la aplicación' },
  radio: { itemAccessibilityLabel: '${label}, ${itemNum} de ${numItems}' },
  searchInput: { clearAccessibilityLabel: 'Borrar la búsqueda' },
  starRating: { accessibilityLabel: '${rating} de ${max} estrellas' },
  validationDropdown: {
    validationValidAccessibilityLabel: 'Requisito cumplido: ${message}',
    validationInvalidAccessibilityLabel: 'Requisito no cumplido: ${message}',
  },

  drawerCloseButton: { accessibilityLabel: 'Cerrar' },
  levelTwoModal: { backButtonAccessibilityLabel: 'Atrás' },
  listItemCard: { notificationsAccessibilityLabel: 'Notificaciones: ${notifications}' },
  userToggleList: { primaryUser: 'Titular' },
};
