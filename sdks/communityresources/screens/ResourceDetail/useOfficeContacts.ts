/*
 * Gives the contact row its handlers and remembers which drawer is open.
 */
import { useState } from 'react';

import { callPhoneNumber, handleLinkNavigation, openMap } from '@core/device';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, type ProgramOffice } from '../../contract';

/**
 * The names are also keys of the analytics state tags, so renaming one means renaming its tag.
 */
type DrawerName = 'HOURS_MODAL' | 'LOCATION_MODAL';

export function useOfficeContacts({ contactInformation, coordinates }: ProgramOffice) {
  const { content, metrics, styles } = useCommunityResourcesContext('resourceDetail');
  // One value for both drawers, so they cannot be open together; undefined means neither is.
  const [drawer, setDrawer] = useState<DrawerName>();

  function open(name: DrawerName) {
    metrics.trackState(COMMUNITY_RESOURCES_TAGS.STATES[name]);
    setDrawer(name);
  }

  // The directions handler exists just when there are coordinates, and the map drawer hides its
  // button without it.
  return {
    content,
    drawer,
    onDrawerClose: () => setDrawer(undefined),
    onGetDirectionsPress: coordinates && (() => void openMap(coordinates, { directions: true })),
    onHoursPress: () => open('HOURS_MODAL'),
    onLocationPress: () => open('LOCATION_MODAL'),
    // Expects a number to be present; the buttons that lead here are shown just for offices that
    // have one.
    onPhonePress: () => callPhoneNumber(contactInformation.phoneNumber),
    onWebsitePress: () => handleLinkNavigation(contactInformation.website),
    styles,
  };
}
