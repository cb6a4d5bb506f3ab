/*
 * Supplies the recognitions view with its picture address and, where possible, a way to the
 * provider's affiliations. It also records the visit when the screen gains focus.
 */
import { useAnalyticsOnFocus } from '@core/hooks';

import { ProviderInformationType } from '../../constants';
import { useHasScreen } from '../../hooks/useHasScreen';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProviderAffiliationsRequest } from '../../services/types';
import type { Recognition } from '../../services/wire';
import { PROVIDER_FINDER_TAGS } from '../../tags';

export interface ProviderRecognitionsProps {
  /** Offers the way to the provider's affiliations, on which a recognition may depend. */
  affiliationsRequest?: ProviderAffiliationsRequest;
  recognitions: Recognition[];
}

export function useProviderRecognitions({ affiliationsRequest }: ProviderRecognitionsProps) {
  const context = useProviderFinderContext('providerRecognitions');
  // The view can be used where the navigator lacks the information screen, so its presence is
  // checked before a link is offered.
  const hasScreen = useHasScreen();
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_RECOGNITIONS });

  // An undefined handler is the signal to hide the link: it takes both a request and a screen to
  // go to. The image address is built on the service's base, which has to end in a slash.
  return {
    ...context,
    onProviderAffiliationsPress:
      affiliationsRequest && hasScreen(Screen.PROVIDER_INFORMATION)
        ? () =>
            context.navigation.push(Screen.PROVIDER_INFORMATION, {
              affiliationsRequest,
              informationType: ProviderInformationType.AFFILIATIONS,
            })
        : undefined,
    reroRaroImageBaseUrl: `${context.reroRaroServiceBaseUrl}assets/images/`,
  };
}
