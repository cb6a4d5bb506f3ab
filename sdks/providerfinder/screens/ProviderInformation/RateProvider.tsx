/*
 * Shows the rating site in a web view, in two ways. To rate, the member is signed on first: the
 * sign-on is fetched through a cached resource, passed to the web view and cleared from the cache
 * on leaving. To read ratings, the provider's key is enough and nothing is fetched here.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { resourceCache, useAsyncResource } from '@core/sdk';

import { ProviderFinderURLConfig } from '../../contract';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ReviewRating } from '../../services/wire';
import { PROVIDER_FINDER_TAGS } from '../../tags';

interface RatingSiteProps {
  reviewRatings: ReviewRating | undefined;
}

/** The rating site, to which the member is signed on. */
export function RateProvider({ reviewRatings }: RatingSiteProps) {
  const { providerFinderService, styles, webview: Webview } = useProviderFinderContext('rateProvider');
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_PROVIDER_RATINGS });
  // The request is made even without reviewRatings.
  const [readSignOn] = useAsyncResource(providerFinderService.getRateProviderSSO, {
    fivePartKey: reviewRatings?.pdtStrKey ?? '',
  });
  // A sign-on is good for one visit.
  useEffect(() => () => resourceCache(providerFinderService.getRateProviderSSO).clear(), [providerFinderService]);
  // The fields are taken at once, with no branch for loading or failure, so both have to be
  // handled above this component. Hooks belong before this line, so that they are called whether
  // or not the read returns.
  const { additionalParams, samlAssertion, vendorUrl } = readSignOn();

  return (
    <View style={styles.container}>
      <Webview
        params={{ relayState: additionalParams.RelayState, samlAssertion, vendorUrl }}
        uri={ProviderFinderURLConfig.RATE_PROVIDER}
      />
    </View>
  );
}

/** The rating site's page of what others say, which anyone can read. */
export function ViewRatings({ reviewRatings }: RatingSiteProps) {
  // Shares the rateProvider styles, whose flex: 1 lets the web view fill the screen.
  const { styles, webview: Webview } = useProviderFinderContext('rateProvider');
  return (
    <View style={styles.container}>
      <Webview params={{ provider: reviewRatings?.pdtStrKey }} uri={ProviderFinderURLConfig.VIEW_PROVIDER_RATINGS} />
    </View>
  );
}
