import type { Metrics } from '@core/host';

import { LabResultTab, Screen } from './contract';

type TagsByScreen = Partial<Record<Screen, string>>;

const LISTS = {
  [Screen.HEALTH_CONDITIONS]: 'Health Conditions',
  [Screen.IMMUNIZATIONS_VACCINES]: 'Immunizations and Vaccinations',
  [Screen.LAB_RESULTS_LANDING]: 'Lab Results',
  [Screen.MEDICATIONS]: 'Medications',
};

const forEachList = (control: string): TagsByScreen =>
  Object.fromEntries(
    Object.entries(LISTS).map(([screen, name]) => [screen, `My Health Records - ${name} - ${control}`]),
  );

const forEachTab = (control: string): Record<LabResultTab, string> => ({
  [LabResultTab.FAVORITES]: `My Health Records - Lab Favorites - ${control}`,
  [LabResultTab.LAB_RESULTS]: `My Health Records - Lab Results - ${control}`,
});

export const MY_HEALTH_RECORDS_TAGS = {
  ACTIONS: {
    ADD_FAVORITES_MODAL_ADD_BUTTON: 'My Health Records - Add to Favorites Modal - Add Button',
    DEPENDENT_MEMBER_SELECTOR: 'My Health Records - Member Selector - Dependent',
    DOWNLOAD_RECORDS_DOWNLOAD_BUTTON: 'My Family Health Record - Download Records Button',
    DOWNLOAD_RECORD_MODAL_CLOSE_ICON: 'My Health Records - Download Records Modal - Close Icon',
    ERROR_TRY_AGAIN_LINK: forEachList('Error - Try Again Link'),
    EXPAND_DETAILS_ICON: forEachList('Expand Details Icon'),
    GRAPH_VIEW_MODAL_ADD_FAVORITE_BUTTON: 'My Health Records - Graph View Modal - Add Favorite Button',
    HEALTHPASS_CLOSE_ICON: 'My Health Records - Health Pass Banner - Close Icon',
    LAB_RESULTS_FAVORITE_ICON: 'My Health Records - Lab Results - Favorite Icon',
    LAB_RESULTS_GRAPH_VIEW_ICON: 'My Health Records - Lab Results - Graph View Icon',
    LAB_RESULTS_TAB_ERROR_TRY_AGAIN_LINK: forEachTab('Error - Try Again Link'),
    LOAD_MORE_BUTTON: forEachList('Load More Button'),
    MEMBER_SELECTOR_MORE: 'My Health Records - Member Selector - More Icon',
    MOST_RECENT_LAB_VIEW_DETAILS_LINK: 'My Health Records - Most Recent Lab - View Details Link',
    MY_FHR_LOGIN_BUTTON: 'My Family Health Record - Open App Button',
    PRIMARY_MEMBER_SELECTOR: 'My Health Records - Member Selector - Primary',
    SELECT_DATE_MODAL_SELECT_BUTTON: 'My Health Records - Select Date Modal - Select Button',
    VIEW_HEALTHPASS_LINK: 'My Health Records - Health Pass Banner - View Health Pass Link',
  },
  STATES: {
    ADD_TO_FAVORITES_MODAL: 'My Health Records - Add to Favorites Modal',
    CHANGE_FAMILY_MEMBER_MODAL: 'My Health Records - Change Family Member Modal',
    DOWNLOAD_RECORDS_MODAL: 'My Health Records - Download Records Modal',
    PRESCRIBER_DETAILS_MODAL: 'My Health Records - Prescriber Details Modal',
    SELECT_DATE_MODAL: 'My Health Records - Select Date Modal',
    VIEW_HEALTH_CONDITIONS: 'My Health Records - Health Conditions',
    VIEW_IMMUNIZATIONS_AND_VACCINATIONS: 'My Health Records - Immunizations and Vaccinations',
    VIEW_IMPORT_RECORDS: 'My Family Health Record',
    VIEW_LAB_RESULTS: 'My Health Records - Lab Results',
    VIEW_LANDING: 'My Health Records - Landing',
    VIEW_MEDICATIONS: 'My Health Records - Medications',
  },
};

const { ACTIONS } = MY_HEALTH_RECORDS_TAGS;

const trackFor = (tags: TagsByScreen) => (metrics: Metrics, screen: Screen) => {
  const tag = tags[screen];
  if (tag) metrics.trackAction(tag);
};

export const trackOnErrorResetPress = trackFor(ACTIONS.ERROR_TRY_AGAIN_LINK);
export const trackOnLoadMorePress = trackFor(ACTIONS.LOAD_MORE_BUTTON);

export function trackOnExpandPress(expanded: boolean, metrics: Metrics, screen: Screen): void {
  if (expanded) trackFor(ACTIONS.EXPAND_DETAILS_ICON)(metrics, screen);
}
