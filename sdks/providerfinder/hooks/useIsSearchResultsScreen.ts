/*
 * Compares the current route's name, so it must run inside a navigator's screen.
 */
import { useRoute } from '@react-navigation/native';

import { Screen } from '../navigation/routes';

export const useIsSearchResultsScreen = () => useRoute().name === (Screen.SEARCH_RESULTS as string);
