/*
 * Wraps two configured pages in the webview component that comes from the context. The programs
 * page also reports its tag on focus and sits in a styled container, which the prior authorization
 * page does without.
 */
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsURLConfig } from '../../contract';

export function PriorAuthorizationWebview() {
  const { webview: Webview } = useBenefitsContextOnly();
  return <Webview uri={BenefitsURLConfig.PRIOR_AUTHORIZATION} />;
}

export function BenefitsPrograms() {
  const { styles, webview: Webview } = useBenefitsContextOnly();
  useAnalyticsOnFocus({ tag: BENEFITS_TAGS.STATES.BENEFITS_PROGRAMS });
  return (
    <View style={styles.benefitsPrograms.webViewContainer} testID="benefitsPrograms.webViewContainer">
      <Webview uri={BenefitsURLConfig.BENEFITS_PROGRAMS} />
    </View>
  );
}
