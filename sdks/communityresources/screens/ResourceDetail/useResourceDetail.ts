/*
 * Prepares the selected program for the detail screen, together with the office being viewed and
 * whether it is open now.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';
import { COMMUNITY_RESOURCES_TAGS } from '../../contract';
import { isOpenAt } from './openingHours';

export function useResourceDetail() {
  const { content, state, styles } = useCommunityResourcesContext('resourceDetail');
  const [officeIndex, setOfficeIndex] = useState(0);
  useAnalyticsOnFocus({ tag: COMMUNITY_RESOURCES_TAGS.STATES.RESOURCE_DETAIL });

  const program = state.selectedProgram;
  // The program is put in the shared state before this screen is opened, so a missing one is a
  // mistake in the navigation. The throw also lets the code below treat it as present.
  if (!program) throw new Error('No program is selected');
  // Undefined for a program without offices, even though the index starts at 0; the opening label
  // then falls back to closed.
  const office = program.offices[officeIndex];

  return {
    content,
    office,
    officeIndex,
    officeOptions: program.offices.map(({ address, distance }, value) => ({
      label: distance
        ? formatLabel(content.officeLabel, { distance, street: address.streetAddress1 })
        : address.streetAddress1,
      value,
    })),
    onOfficeChange: setOfficeIndex,
    openNowLabel: office && isOpenAt(office.timings, DateTime.now()) ? content.openNow : content.closedNow,
    program,
    styles,
  };
}
