/*
 * Binds the finder's texts to the office hours formatter. The returned function stays the same
 * while those texts do, so it can serve as a dependency.
 */
import { useCallback } from 'react';

import { useProviderFinderContext } from '../ProviderFinderContext';
import { formatOfficeHours } from '../utils/officeHours';

export function useFormatProviderHours() {
  const { dayPeriods, notAvailable, notOpen, weekdays } = useProviderFinderContext('providerOverview').content;
  return useCallback(
    (officeHours: readonly string[], open24Hours?: boolean) =>
      formatOfficeHours(officeHours, open24Hours, { dayPeriods, notAvailable, notOpen, weekdays }),
    [dayPeriods, notAvailable, notOpen, weekdays],
  );
}
