/*
 * Runs the landing screen's search for a place. A ZIP code or the phone's position goes through
 * the same lookup, which stores the place in the shared state and opens the category screen, or
 * shows an error.
 */
import { useRef, useState } from 'react';
import { z } from 'zod';

import { useAnalyticsOnFocus, useApi } from '@core/hooks';
import type { Place } from '@core/host';
import { AddressType } from '@core/models';
import { useErrorAnew } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS, Screen } from '../../contract';

const communityResourcesLandingValidationSchema = (message: string) =>
  z.object({ zipCode: z.string().trim().length(5, message) });

export function useCommunityResourcesLanding() {
  const { content, getGeolocation, getIconNode, locationService, navigation, profileService, setState, state, styles } =
    useCommunityResourcesContext('communityResourcesLanding');
  const { data: addresses } = useApi(profileService.getAddresses, []);
  // The login knows only where the member lived then.
  const home =
    addresses?.find(({ type }) => type === AddressType.HOME) ??
    state.memberContext.profile?.addresses?.[AddressType.HOME];
  const [chosenZipCode, setZipCode] = useState<string>();
  // Only undefined falls through, so a field the member has emptied stays empty. A home ZIP code
  // of 78702-1234 is offered as 78702.
  const zipCode = chosenZipCode ?? home?.zipCode?.slice(0, 5) ?? '';
  const [errorMessage, setErrorMessage] = useState<string>();
  // Counts submits, so that the same message twice in a row still differs as an attempt.
  const [attempts, setAttempts] = useState(0);
  const [locatingBy, setLocatingBy] = useState<'position' | 'zipCode'>();
  const lookUpCount = useRef(0);
  useAnalyticsOnFocus({ tag: COMMUNITY_RESOURCES_TAGS.STATES.LANDING });

  async function searchNear(by: typeof locatingBy, locate: () => Promise<Place>, failure: string) {
    // Each lookup takes the next number. If a second starts while the first is waiting, the first
    // finds 2 instead of its own 1 and stops.
    const lookUp = ++lookUpCount.current;
    setErrorMessage(undefined);
    setLocatingBy(by);
    // A rejected lookup becomes undefined and ends in the same message as a place without a ZIP
    // code.
    const place = await locate().catch(() => undefined);
    // A position can take seconds, and the member may have typed a ZIP code or left meanwhile.
    if (lookUp !== lookUpCount.current) return;
    // Cleared before the focus check, so the loading sign also ends if the member has left.
    setLocatingBy(undefined);
    if (!navigation.isFocused()) return;
    if (!place?.zipCode) return setErrorMessage(failure);

    setZipCode(place.zipCode);
    // Stored before navigating, because the next screen builds on this location.
    setState({ selectedLocation: place });
    navigation.navigate(Screen.FIND_COMMUNITY_RESOURCES);
  }

  function onSubmit() {
    setAttempts(attempts + 1);
    const { data, error } = communityResourcesLandingValidationSchema(content.invalidZipCode).safeParse({ zipCode });
    if (error) setErrorMessage(error.issues[0]?.message);
    else
      void searchNear('zipCode', () => locationService.getLocationFromZipCode(data.zipCode), content.zipCodeNotFound);
  }

  function onUseMyLocationPress() {
    const locate = async () => locationService.getLocationFromGeolocation(await getGeolocation());
    void searchNear('position', locate, content.positionNotFound);
  }

  return {
    content,
    errorMessage: useErrorAnew(errorMessage, attempts),
    getIconNode,
    locatingBy,
    onSubmit,
    onUseMyLocationPress,
    setZipCode,
    styles,
    zipCode,
  };
}
