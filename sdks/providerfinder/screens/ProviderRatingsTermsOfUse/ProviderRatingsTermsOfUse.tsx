/*
 * Renders the terms of use for provider ratings from the finder's content and reports the visit to
 * analytics when the screen gains focus.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContentRenderer } from '@ui';

import { useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

export function ProviderRatingsTermsOfUse() {
  const { content } = useProviderFinderContextOnly();
  useAnalyticsOnFocus({ tag: PROVIDER_FINDER_TAGS.STATES.PROVIDER_DETAILS_TERMS_OF_USE });
  return <ContentRenderer content={content.termsOfUseContent} />;
}
