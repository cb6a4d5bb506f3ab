/*
 * Shows the privacy policy, as a web page or in the app's own wording, depending on the `hash` of
 * the route and on a feature flag.
 */
import { useRoute } from '@react-navigation/native';

import { getStringProp } from '@core/utils';
import { ContentRenderer } from '@ui';

import { useAboutContextOnly } from '../../AboutContext';
import { AboutFeatures, AboutURLConfig } from '../../contract';

export function AboutPrivacy() {
  const { aboutContent, features, webview: Webview } = useAboutContextOnly();
  const hash = getStringProp(useRoute().params, 'hash');

  // This comes first because the next check accepts any hash and would open the general page.
  // Without a hash, the flag alone decides.
  if (hash === 'california-privacy-policy') return <Webview uri={AboutURLConfig.CALIFORNIA_PRIVACY_POLICY} />;
  if (hash || features.isEnabled(AboutFeatures.PRIVACY_WEBVIEW)) return <Webview uri={AboutURLConfig.PRIVACY} />;
  return <ContentRenderer content={aboutContent.privacyPolicy ?? []} />;
}
