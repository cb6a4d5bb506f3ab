/**
 * Holds the analytics names of the community resources screens. The hooks report a `STATES` value
 * when a screen or modal gains focus and an `ACTIONS` value when the member presses something. The
 * texts themselves are what is sent, so changing one changes the reported name, while renaming a
 * key only affects code.
 */
export const COMMUNITY_RESOURCES_TAGS = {
  ACTIONS: {
    FILTER_RESOURCES_MODAL_APPLY_FILTER_ICON: 'Community Resources - Filter Resources - Apply Filter Icon',
    FILTER_RESOURCES_MODAL_CLEAR_ALL_BUTTON: 'Community Resources - Filter Resources - Clear All Button',
    RESULTS_SELECT_RESOURCE_LINK: 'Community Resources - Results - Select Resource Link',
    RESULTS_SHOW_LESS_FILTERS_ICON: 'Community Resources - Results - Show Less Filters Icon',
    RESULTS_SHOW_MORE_FILTERS_ICON: 'Community Resources - Results - Show More Filters Icon',
  },
  STATES: {
    FILTER_RESOURCES_MODAL: 'tavrin | community resources | filter',
    HOURS_MODAL: 'tavrin | community resources | hours',
    LANDING: 'tavrin | community resources',
    LOCATION_MODAL: 'tavrin | community resources | location',
    RESOURCE_DETAIL: 'tavrin | community resources | details',
    RESULTS: 'tavrin | community resources | results',
    SEARCH: 'tavrin | community resources | search',
  },
};
