import { useCallback } from 'react';

import { useProviderFinderContext } from '../ProviderFinderContext';
import { formatOfficeHours } from '../utils/officeHours';

export function useFormatProviderHours() {
  const { notAvailable, notOpen, weekdays } = useProviderFinderContext('providerOverview').content;
  return useCallback(
    (officeHours: readonly string[], open24Hours?: boolean) =>
      formatOfficeHours(officeHours, open24Hours, { notAvailable, notOpen, weekdays }),
    [notAvailable, notOpen, weekdays],
  );
}
