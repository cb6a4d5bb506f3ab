/**
 * Holds the English texts of the components, grouped by the component that uses them. The strings
 * stand in single quotes, so a part such as ${label} is literal text to be replaced later, not a
 * template evaluated here; changing to backticks would break it. The object's type also dictates
 * the keys of the Spanish texts, so a key added here is needed there.
 */
export const en = {
  accordionIfNeeded: { showMore: 'Show more', showLess: 'Show less', elipsis: '…' },
  actionItemsCard: { dismissAccessibilityLabel: 'Dismiss ${text}', viewAll: 'View all' },
  chip: { deleteAccessibilityLabel: 'delete' },
  ctaCard: { dismissAccessibilityLabel: 'Dismiss' },
  field: { requiredAccessibilityLabel: '${label}, required' },
  list: { disc: '•', decimal: '${decimal}.', lowerAlpha: '${lowerAlpha}.', upperAlpha: '${upperAlpha}.' },
  loadingIndicator: { loadingAccessibilityLabel: 'Loading' },
  navigationLink: { externalLinkAccessibilityHint: 'Opens a page outside the app' },
  radio: { itemAccessibilityLabel: '${label}, ${itemNum} of ${numItems}' },
  searchInput: { clearAccessibilityLabel: 'Clear search' },
  starRating: { accessibilityLabel: '${rating} out of ${max} stars' },
  validationDropdown: {
    validationValidAccessibilityLabel: 'Requirement met: ${message}',
    validationInvalidAccessibilityLabel: 'Requirement not met: ${message}',
  },

  drawerCloseButton: { accessibilityLabel: 'Close' },
  levelTwoModal: { backButtonAccessibilityLabel: 'Back' },
  listItemCard: { notificationsAccessibilityLabel: 'Notifications: ${notifications}' },
  userToggleList: { primaryUser: 'Primary' },
};
