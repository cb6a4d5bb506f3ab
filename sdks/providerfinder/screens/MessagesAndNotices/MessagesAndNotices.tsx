/*
 * Puts the route params into the content as props, and sets content and drawer side by side under
 * one provider, so that what the content does to the drawer's context reaches the drawer.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { InformationDrawer } from '../../components/InformationDrawer/InformationDrawer';
import { InformationDrawerContextProvider } from '../../components/InformationDrawer/InformationDrawerContext';
import type { ProviderFinderParamList, Screen } from '../../navigation/routes';
import { MessagesAndNoticesContent } from './MessagesAndNoticesContent';

export function MessagesAndNotices() {
  const { params } = useRoute<RouteProp<ProviderFinderParamList, Screen.MESSAGES_AND_NOTICES>>();
  return (
    <InformationDrawerContextProvider>
      <MessagesAndNoticesContent {...params} />
      <InformationDrawer />
    </InformationDrawerContextProvider>
  );
}
