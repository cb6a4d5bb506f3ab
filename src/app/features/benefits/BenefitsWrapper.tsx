/*
 * Chooses between two forms of the benefits screen: a single web page inside the app, or the SDK's
 * own navigator.
 */
import { Business, WebviewURLConfig } from '@core/models';
import { createFeatureStack } from '@core/navigation';
import { BenefitsNavigator } from '@sdks/benefits';
import { BenefitsFeatures, Screen } from '@sdks/benefits/contract';

import { InAppBrowserWrapper } from '../../browser';
import { useHostStackContext } from '../../navigation/useHostStackContext';

const BenefitsPage = () => <InAppBrowserWrapper uri={WebviewURLConfig.BENEFITS} />;

// The page takes the landing's name, so that links to the landing lead to it.
const BenefitsPortal = createFeatureStack(useHostStackContext, {
  [Screen.BENEFITS_LANDING]: {
    getComponent: () => BenefitsPage,
    title: ({ content }) => content.webViewHeaderTitle.benefits.title,
  },
});

export function BenefitsWrapper() {
  const { business, enabledFeatures } = useHostStackContext().businessContext;
  // Both conditions must hold for the web page. A TOLVA member with BENEFITS_STATIC gets the
  // navigator, and so does a member of another line, whatever features are enabled.
  const isPortalPage = business === Business.TOLVA && !enabledFeatures.has(BenefitsFeatures.BENEFITS_STATIC);
  return isPortalPage ? <BenefitsPortal /> : <BenefitsNavigator />;
}
