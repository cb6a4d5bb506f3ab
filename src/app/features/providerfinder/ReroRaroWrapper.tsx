import { useMemo } from 'react';

import { useRequiredContext } from '@core/hooks';
import { ProviderFinderContext, ProviderFinderNavigator } from '@sdks/providerfinder';

/** The finder's own screens. Its context is the shared one, so a search outlives a visit to another area. */
export function ReroRaroWrapper() {
  const { state, theme } = useRequiredContext(ProviderFinderContext, 'ProviderFinderContext is required');
  const brandList = state.memberContext.brand?.brandCodes;
  const bootstrapRequest = useMemo(() => ({ criteria: { brandList } }), [brandList]);

  return (
    <theme.errorBoundary.screen>
      <ProviderFinderNavigator bootstrapRequest={bootstrapRequest} />
    </theme.errorBoundary.screen>
  );
}
