/**
 * Lists the names sent to metrics for presses, under ACTIONS, and for views, under STATES. Several
 * keys are not written out where they are used but put together from the view mode: the phone link
 * of a card reads the LIST or the MAP entry depending on where the card is shown. Such keys come
 * in pairs, and renaming one of a pair breaks the lookup in the card, the legend or
 * useQuillonBorough.
 */
export const QUILLON_SERVICE_CENTERS_TAGS = {
  ACTIONS: {
    QUILLON_SERVICE_CENTERS_LIST_VIEW_ADDRESS_LINK: 'Community Service Centers - Results - List View - Address Link',
    QUILLON_SERVICE_CENTERS_LIST_VIEW_ICON: 'Community Service Centers - Results - List View Icon',
    QUILLON_SERVICE_CENTERS_LIST_VIEW_PHONE_LINK: 'Community Service Centers - Results - List View - Phone Number Link',
    QUILLON_SERVICE_CENTERS_LIST_VIEW_SHOW_LEGEND_LINK:
      'Community Service Centers - Results - List View - Show Legend Link',
    QUILLON_SERVICE_CENTERS_MAP_VIEW_ADDRESS_LINK: 'Community Service Centers - Results - Map View - Address Link',
    QUILLON_SERVICE_CENTERS_MAP_VIEW_ICON: 'Community Service Centers - Results - Map View Icon',
    QUILLON_SERVICE_CENTERS_MAP_VIEW_PHONE_LINK: 'Community Service Centers - Results - Map View - Phone Number Link',
    QUILLON_SERVICE_CENTERS_MAP_VIEW_SHOW_LEGEND_LINK:
      'Community Service Centers - Results - Map View - Show Legend Link',
    QUILLON_SERVICE_CENTERS_SELECT_BOROUGH: 'Community Service Centers - Select Borough Link',
  },
  STATES: {
    QUILLON_SERVICE_CENTERS: 'tavrin | community service centers',
    QUILLON_SERVICE_CENTERS_LIST_VIEW: 'tavrin | community service centers results | list view',
    QUILLON_SERVICE_CENTERS_MAP_VIEW: 'tavrin | community service centers results | map view',
  },
};
