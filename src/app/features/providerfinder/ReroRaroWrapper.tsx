import { useRequiredContext } from '@core/hooks';
import { ProviderFinderContext, ProviderFinderNavigator } from '@sdks/providerfinder';

/** The finder's own screens. Its context is the shared one, so a search outlives a visit to another area. */
export function ReroRaroWrapper() {
  useRequiredContext(ProviderFinderContext, 'ProviderFinderContext is required');
  return <ProviderFinderNavigator />;
}
